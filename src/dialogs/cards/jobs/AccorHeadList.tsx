import {
  acc_head_list,
  acc_head_list_noadd,
  acc_head_list_noadd_non,
  acc_head_list_non,
  acc_head_list_nonmotor,
  acc_head_list_nonmotor_health,
} from '@/constants/jobs/customerCards';
import type {SoldPolicy} from '@/core/records/policy';
import {AccorCard, type AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {DetailRows} from '@/dialogs/cards/frame/DetailRows';

const AT_LOCATION = 'ที่อยู่ตามสถานที่ตั้ง';

/**
 * Returns the address to which the policy is delivered. For life insurance and deliveries to the insured location,
 * returns the selected delivery option instead.
 */
const deliveryText = ({type_insure, sendtype, addressnew}: SoldPolicy) =>
  type_insure === 'ประกันชีวิต' || sendtype === AT_LOCATION ? sendtype : addressnew;

/** Card with the customer of a job or a motor quotation. If `address` is 0, the customer's addresses are hidden. */
export function AccorHeadList({item, value, address = 1}: AccorCardProps<SoldPolicy> & {address?: 0 | 1}) {
  const isMotor = !item.type_insure || item.type_insure === 'ประกันรถ';
  const [withAddresses, withoutAddresses] = isMotor
    ? [acc_head_list, acc_head_list_noadd]
    : [acc_head_list_non, acc_head_list_noadd_non];
  return (
    <AccorCard icon="profile" title="ข้อมูลลูกค้า" value={value}>
      <DetailRows
        rows={address === 1 ? withAddresses : withoutAddresses}
        item={{...item, addressnew: deliveryText(item)}}
        isTop
      />
    </AccorCard>
  );
}

/** Card with the customer of a non-motor quotation on the waiting list. */
export const AccorHeadNon = ({item, value}: AccorCardProps<SoldPolicy & {flow?: string}>) => (
  <AccorCard icon="profile" title="ข้อมูลลูกค้า" value={value}>
    <DetailRows
      rows={item.flow === 'HEALTH' ? acc_head_list_nonmotor_health : acc_head_list_nonmotor}
      item={item}
      isTop
    />
  </AccorCard>
);
