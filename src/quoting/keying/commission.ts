import {isByInstalments, isCardInstalments, paymentMethodKind} from '@/core/lib/payment/channels';
import {
  CARD_INSTALL_DEDUCTION,
  type Earnings,
  earningsAfterDelivery,
  earningsAfterTax,
  isInstalmentCount,
  NET_OF_COMMISSION,
  parseBaht,
  percentageOf,
  priceAfterReductions,
} from '@/core/lib/payment/figures';
import {TEN_INSTALMENTS_REFUSED} from '@/core/lib/payment/instalmentConditions';
import {to2Digit} from '@/core/lib/text/formats';
import type {KeyDefaults} from '@/core/records/car';
import type {CommissionDetail, CommissionRequest, MoneyValue, PaymentAmounts} from '@/core/records/payment';
import type {FieldOption} from '@/core/types/form';
import {data_installments, data_installments_card} from '@/forms/payment/payment';

/** The answers of the commission calculator, and the amounts that are calculated from them. */
export interface CalComAnswers extends PaymentAmounts {
  company: string;
  /** Label of the usage code. `no_car` is the code itself. */
  id_car: string;
  no_car: string;
  /** Class of cover and type of repair, such as "ชั้น 2+ ซ่อมอู่". `type` is only the class. */
  type_company: string;
  type: string;
  type_work?: string;
  /** Premium of the compulsory cover. */
  amount_prb: string;
  priceprb?: string;
  amount_inc: string;
  amount_inc_prb?: MoneyValue;
  amount_before_vat: string;
  chanel_main: string;
  chanel_trans: string;
  type_pay: number;
  /** Percentage points by which the commission is reduced, keyed by the number of instalments. */
  per_install?: KeyDefaults['per_install'];

  /** Hides the payment options and the amounts. */
  disabled: boolean;
  /** The latest request to the server, and the response to it. */
  commissionRequest?: CommissionRequest;
  commissionDetail?: CommissionDetail;
}

/** Delivery fee in baht. It is deducted from the commission. */
const DELIVERY_FEE = 50;
/** Percentage points by which a card payment in full reduces the commission. */
const CARD_DEDUCTION = 3;

/** Returns the numbers of instalments that the payment method offers, or `undefined` for payment in full. */
export function getInstalmentOptions({chanel_main}: {chanel_main?: string}): readonly FieldOption[] | undefined {
  if (!isByInstalments(chanel_main)) return undefined;
  return isCardInstalments(chanel_main) ? data_installments_card : data_installments;
}

export const isByCard = (values: {chanel_main?: string}) => paymentMethodKind(values) === 'card';

/** Whether the seller's rank earns no commission. */
const hasNoCommission = (commissionDetail?: CommissionDetail) => String(commissionDetail?.rank_type) === '0';

/**
 * Returns the selected `type_pay`: payment in full, payment net of commission, or a number of instalments. If it isn't
 * available, returns another one, in some cases with a warning.
 */
function getAllowedTypePay(
  values: Partial<CalComAnswers>,
  commissionDetail?: CommissionDetail,
): {type_pay: number; warning?: string} {
  const selected = Number(values.type_pay);
  const counts = getInstalmentOptions(values);
  if (counts) {
    if (selected === 10 && commissionDetail?.detail === 'B') return {type_pay: 3, warning: TEN_INSTALMENTS_REFUSED};
    return {type_pay: counts.some(({value}) => value === selected) ? selected : 3};
  }
  if (selected !== NET_OF_COMMISSION) return {type_pay: 0};
  return hasNoCommission(commissionDetail) ? {type_pay: 0, warning: 'ไม่สามารถเลือก จ่ายหักคอมได้'} : {type_pay: selected};
}

/** Returns the commission on an amount. The payment method lowers `percent` by `deduction` percentage points. */
const commissionOn = (amount: MoneyValue, percent: MoneyValue, deduction: number) =>
  percentageOf(parseBaht(amount), parseBaht(percent) - deduction);

/** Returns what the seller earns before tax with the selected payment method. */
function earningsBeforeTax(type_pay: number, isCard: boolean, commissionDetail: CommissionDetail): Earnings {
  const {amount, percent, prb_before_vat, percent_prb} = commissionDetail;
  const byTransfer: Earnings = {
    premium: parseBaht(commissionDetail.com_insurance),
    compulsory: parseBaht(commissionDetail.com_prb),
    coupon: 0,
    cheer: parseBaht(commissionDetail.com_one),
    plus: parseBaht(commissionDetail.com_plus_new),
  };
  if (isInstalmentCount(type_pay)) {
    const deduction = isCard ? type_pay + CARD_INSTALL_DEDUCTION : type_pay;
    const premium = commissionOn(amount, percent, deduction);
    return {...byTransfer, premium, cheer: parseBaht(commissionDetail.com_ins)};
  }
  if (!isCard) return byTransfer;
  return {
    ...byTransfer,
    premium: commissionOn(amount, percent, CARD_DEDUCTION),
    compulsory: commissionOn(prb_before_vat, percent_prb, CARD_DEDUCTION),
  };
}

/**
 * Returns the amounts for the commission rows. For instalments, `force_com_insurance` is the full commission, and
 * `vat_installment` and `card_installment` are what remains after the deductions.
 */
function commissionPatch(type_pay: number, earnings: Earnings, commissionDetail: CommissionDetail): PaymentAmounts {
  const {amount, percent, com_insurance} = commissionDetail;
  const hasInstalments = isInstalmentCount(type_pay);
  return {
    force_com_insurance: to2Digit(hasInstalments ? parseBaht(com_insurance) : earnings.premium),
    com_prb: to2Digit(earnings.compulsory),
    com_cheer: earnings.cheer,
    vat_installment: to2Digit(commissionOn(amount, percent, type_pay)),
    card_installment: to2Digit(commissionOn(amount, percent, type_pay + CARD_INSTALL_DEDUCTION)),
  };
}

/**
 * Calculates the commission on a sale and the amount to pay, for the selected payment and delivery methods. Replaces
 * selected options that aren't available, in some cases with a warning.
 * @param commissionDetail the server's response for the premium; without it, no amounts are calculated
 */
export function calCom(
  values: Partial<CalComAnswers>,
  commissionDetail?: CommissionDetail,
): {patch: Partial<CalComAnswers>; warnings: readonly string[]} {
  const {type_pay, warning} = getAllowedTypePay(values, commissionDetail);
  const warnings = warning ? [warning] : [];
  if (!commissionDetail) return {patch: {type_pay}, warnings};

  const earnings = earningsBeforeTax(type_pay, isByCard(values), commissionDetail);
  const {tax, earned} = earningsAfterTax(earnings, {isPlusTaxed: true});
  const delivery = {isFree: values.chanel_trans === 'ปกติ', price: DELIVERY_FEE};
  const {isWaived, fee, total} = earningsAfterDelivery(earned, delivery);
  if (isWaived && !hasNoCommission(commissionDetail)) warnings.push('ค่าคอมที่ได้รับ น้อยกว่าค่าจัดส่ง');

  const price = parseBaht(commissionDetail.amount_inc_prb);
  return {
    patch: {
      type_pay,
      ...(isWaived && {chanel_trans: 'ปกติ'}),
      priceprb: values.amount_prb,
      amount_inc_prb: price,
      ...commissionPatch(type_pay, earnings, commissionDetail),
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
