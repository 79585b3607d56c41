/*
 * Turns a telephone sale into the tags, caption, amount and rows of a `FeeCard`. Whether
 * `amount_sale` is above 0 decides the caption and whether the `my_tele` tag may appear. Rows that
 * don't apply to the sale, such as the car details, are passed as false and not as empty rows.
 */
import {coverClassText} from '@/core/lib/motor/coverClass';
import {isByInstalments} from '@/core/lib/payment/channels';
import {parseBaht} from '@/core/lib/payment/figures';
import {bahtText, moneyText} from '@/core/lib/text/formats';
import type {CheerSaleRow} from '@/core/records/commission';
import {color} from '@/core/theme/color';
import type {AccorCardProps} from '@/dialogs/cards/frame/AccorCard';
import {FeeCard} from './FeeCard';
import {isCarSale} from './feeTexts';

interface AccorComCheerKVXProps extends Pick<AccorCardProps, 'value'> {
  data: CheerSaleRow;
}

/**
 * Six payments through "ผ่อนโอน" give "ผ่อนโอน 6 งวด". Without `numpay`, or for a channel without
 * instalments, only the channel is shown.
 */
const paymentText = ({chanel_main = '', numpay}: CheerSaleRow) =>
  numpay && isByInstalments(chanel_main) ? `${chanel_main} ${numpay} งวด` : chanel_main;

/** Card with a sale by telephone. Shows the seller's fee or the amount that counts towards the seller's sales. */
export function AccorComCheerKVX({data, value}: AccorComCheerKVXProps) {
  const {com_cheer, amount_sale, my_tele} = data;
  // With an `amount_sale` of 0 this is false: the card then has the fee caption and, if `my_tele`
  // is set, a green tag.
  const isCounted = parseBaht(amount_sale) > 0;
  const hasCar = isCarSale(data);
  return (
    <FeeCard
      data={data}
      value={value}
      tags={[!!my_tele && !isCounted && {text: my_tele, tint: color.green}]}
      caption={isCounted ? 'ยอดนับผลงาน' : 'ได้รับค่าเชียร์ขาย'}
      amount={`${moneyText(parseBaht(com_cheer) ? com_cheer : amount_sale)} ฿`}
      rows={[
        {label: 'บริษัทประกัน', value: data.company},
        hasCar && {label: 'รุ่นรถ', value: [data.brandplan, data.seriesplan].filter(Boolean).join(' ')},
        {label: 'ราคาเบี้ย', value: bahtText(data.show_price_ins_count)},
        hasCar && {label: 'ประเภทประกัน', value: coverClassText(data)},
        hasCar && {label: 'รหัสรถ', value: data.no_car},
        {label: 'ประเภทการชำระเงิน', value: paymentText(data)},
        {label: 'ส่วนลดลูกค้า', value: bahtText(data.show_discount_ins)},
        !!data.chanel_buy && {label: 'ช่องทางขาย', value: data.chanel_buy},
      ]}
    />
  );
}
