import {findChannelPart, isByInstalments, isCardInstalments} from '@/core/lib/payment/channels';
import {
  CARD_INSTALL_DEDUCTION,
  type Earnings,
  earningsAfterDelivery,
  earningsAfterTax,
  NET_OF_COMMISSION,
  parseBaht,
  percentageOf,
  priceAfterReductions,
} from '@/core/lib/payment/figures';
import {TEN_INSTALMENTS_REFUSED} from '@/core/lib/payment/instalmentConditions';
import {to2Digit} from '@/core/lib/text/formats';
import type {CommissionDetail, MoneyValue} from '@/core/records/payment';
import type {FieldOption, ValueMap} from '@/core/types/form';
import {data_installments, data_installments_card} from '@/forms/payment/payment';

/** Baht that a delivery takes from the commission. */
const DELIVERY_FEE = 50;
/** Percentage points of the commission that a card takes when it is charged in full. */
const CARD_DEDUCTION = 3;

/** The numbers of instalments that a payment channel offers. The others are paid at once. */
export const countsOf = ({chanel_main}: ValueMap): readonly FieldOption[] | undefined =>
  isByInstalments(chanel_main)
    ? isCardInstalments(chanel_main)
      ? data_installments_card
      : data_installments
    : undefined;

export const isByCard = (values: ValueMap) => findChannelPart(values) === 'card';

/** `type_pay` as it was chosen, or the next that can be had. */
function allowedPattern(values: ValueMap, held: CommissionDetail | undefined, warn: (header: string) => void): number {
  const asked = Number(values.type_pay);
  const counts = countsOf(values);
  if (counts) {
    if (asked !== 10 || held?.detail !== 'B') return counts.some(({value}) => value === asked) ? asked : 3;
    warn(TEN_INSTALMENTS_REFUSED);
    return 3;
  }
  if (asked !== NET_OF_COMMISSION) return 0;
  if (String(held?.rank_type) !== '0') return asked;
  warn('ไม่สามารถเลือก จ่ายหักคอมได้');
  return 0;
}

/**
 * What a sale earns and what the customer pays, by the way it is paid and delivered. A choice that can't be had comes
 * back corrected, and a warning tells why.
 * @param held what the server told of the premium; without it there are no figures
 */
export function calCom(values: ValueMap, held?: CommissionDetail): {patch: ValueMap; warnings: readonly string[]} {
  const warnings: string[] = [];
  const warn = (header: string) => warnings.push(header);
  const type_pay = allowedPattern(values, held, warn);
  if (!held) return {patch: {type_pay}, warnings};

  const left = (amount: MoneyValue, percent: MoneyValue, deduction: number) =>
    percentageOf(parseBaht(amount), parseBaht(percent) - deduction);
  const byInstalments = left(held.amount, held.percent, type_pay);
  const byCardInstalments = left(held.amount, held.percent, type_pay + CARD_INSTALL_DEDUCTION);
  const hasInstalments = type_pay >= 3;
  const isFullCard = isByCard(values) && !hasInstalments;
  const atOnce = isFullCard ? left(held.amount, held.percent, CARD_DEDUCTION) : parseBaht(held.com_insurance);
  const compulsory = isFullCard ? left(held.prb_before_vat, held.percent_prb, CARD_DEDUCTION) : parseBaht(held.com_prb);

  const earnings: Earnings = {
    premium: hasInstalments ? (isByCard(values) ? byCardInstalments : byInstalments) : atOnce,
    compulsory,
    coupon: 0,
    cheer: parseBaht(hasInstalments ? held.com_ins : held.com_one),
    plus: parseBaht(held.com_plus_new),
  };
  const {tax, earned} = earningsAfterTax(earnings, false);
  const {isWaived, fee, total} = earningsAfterDelivery(earned, values.chanel_trans === 'ปกติ', 0, DELIVERY_FEE);
  if (isWaived && String(held.rank_type) !== '0') warn('ค่าคอมที่ได้รับ น้อยกว่าค่าจัดส่ง');

  const price = parseBaht(held.amount_inc_prb);
  return {
    patch: {
      type_pay,
      ...(isWaived && {chanel_trans: 'ปกติ'}),
      priceprb: values.amount_prb,
      amount_inc_prb: price,
      force_com_insurance: to2Digit(atOnce),
      com_prb: to2Digit(compulsory),
      com_cheer: earnings.cheer,
      vat_installment: to2Digit(byInstalments),
      card_installment: to2Digit(byCardInstalments),
      discount_com: tax,
      amount_trans: fee,
      com_inc_prb: total,
      com_sum: total,
      amount_sum: price,
      amount_pay: type_pay === NET_OF_COMMISSION ? priceAfterReductions(price, total) : price,
    },
    warnings,
  };
}
