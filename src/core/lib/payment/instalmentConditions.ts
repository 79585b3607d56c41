import {isSet} from '@/core/forms/given';
import {sessionStore} from '@/core/session/sessionStore';
import type {FieldOption, FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {isTaxi} from './instalments';

// A condition code is read in groups of two digits: the share of the first instalments, the share of the others, and
// the instalment with which the seller's commission is paid. For taxis the share is an amount in hundreds of baht.

const QUARTER_FIRST = {label: 'งวดแรก25%', value: '257502'};
const TAXI_FIRST = {...QUARTER_FIRST, label: 'งวดแรก 2,500 บาท'};
const LATE_COMMISSION = {sub_title: 'จ่ายคอมงวด 4', value: '000004'};

/** What whoever asks for them is told: big cars are paid in fewer instalments. */
export const TEN_INSTALMENTS_REFUSED = 'รถใหญ่ ไม่สามารถผ่อน 10 งวดได้';

/** Whether a car's premium is taken in equal parts only when it is paid in that many instalments. */
export const allowsOnlyEqualParts = (detail: string | undefined, count: number, isMember: boolean) =>
  detail !== 'T' && (count === 3 || (!isMember && ([4, 11].includes(count) || (detail === 'B' && count === 8))));

/**
 * The conditions on which a car's premium can be paid in that many instalments. `record` holds the server's list as
 * `data_type_installment`; what one count has changed there stays for the next.
 */
export function changeDataInstallment(
  record: OpenRecord,
  count: number | string,
  isKVX = sessionStore.isKVX,
): FormField {
  const {data_type_installment: field, status_vip, detail, no_car} = record;
  const [first, second, third]: FieldOption[] = field.data;
  const times = Number(count);
  const updateOption = (option: FieldOption | undefined, values: FieldOption) =>
    option && Object.assign(option, values);

  if (detail !== 'T' || times === 10) updateOption(first, isTaxi(no_car) ? TAXI_FIRST : QUARTER_FIRST);
  if (isSet(status_vip) && [6, 7, 8, 10].includes(times)) updateOption(third, LATE_COMMISSION);
  const isOrdinary = detail !== 'T' && detail !== 'M' && !isKVX;
  if (times === 8 || ([6, 7].includes(times) && isOrdinary)) updateOption(second, {hidden: false});
  return {...field, data: field.data.map((option: FieldOption) => ({...option}))};
}
