import {convertFormatToStr} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';

/** Withholding tax on what a seller earns. */
export const WITHHOLDING_RATE = 0.03;
/** Baht that a delivery costs, unless it is free. */
const DELIVERY_FEE = 35;
/** Percentage points of the commission that a card costs. */
export const CARD_INSTALL_DEDUCTION = 1.5;
/** In place of a number of instalments: the commission is set off against the price. */
export const NET_OF_COMMISSION = 1;

/** The number in an amount, without its sign. None, and what is no number, counts as 0. */
export function parseBaht(value: unknown): number {
  const amount = Number(typeof value === 'number' ? Math.abs(value) : convertFormatToStr(value));
  return Number.isFinite(amount) ? amount : 0;
}

/** The same with its sign, for what may have been taken back. */
export const parseSignedBaht = (value: unknown) => Number(String(value ?? '').replaceAll(',', '')) || 0;

/** An amount in whole satang. */
export const roundToSatang = (amount: number) => Number(amount.toFixed(2));

/** So many per cent of an amount, and never less than nothing. */
export const percentageOf = (amount: number, percent: number) => roundToSatang((amount * Math.max(percent, 0)) / 100);

/** What is left of a price after reductions: at worst nothing, as readers of an amount drop its sign. */
export const priceAfterReductions = (price: unknown, ...reductions: number[]) =>
  Math.max(roundToSatang(reductions.reduce((rest, reduction) => rest - reduction, parseBaht(price))), 0);

/** A life premium that is paid several times a year, to the insurer itself. */
export const isPaidByPeriod = ({pay_period}: Pick<PaymentRecord, 'pay_period'>, flow?: string) =>
  flow === 'LIFE' && Boolean(pay_period) && pay_period !== 'รายปี';

/** Baht of premium from which on it can be paid by instalments. */
const LEAST_PREMIUM = 6000;

/** Why a year's premium can't be paid in parts. Nothing where it can. */
export const findTooLowPremiumMessage = (premium: unknown) =>
  parseBaht(premium) < LEAST_PREMIUM ? 'เบี้ยผ่อนได้ตั้งแต่ 6,000 บาทขึ้นไป' : undefined;

/** What the insurer pays for a sale: percentages of two premiums. A seller of the lowest rank gets nothing. */
export function parseCommission(record: PaymentRecord) {
  const earns = String(record.rank_type) !== '0';
  const parseIfEarning = (value: unknown) => (earns ? parseBaht(value) : 0);
  return {
    earns,
    amount: parseIfEarning(record.amount),
    percent: parseIfEarning(record.percent),
    compulsory: parseIfEarning(record.prb_before_vat),
    percentCompulsory: parseIfEarning(record.percent_prb),
    /** Percentage points that a number of instalments takes from the commission. */
    costOf: (count: number) => (count < 3 ? 0 : parseBaht(record.per_install?.[count] ?? count)),
  };
}

export type Commission = ReturnType<typeof parseCommission>;

/** What a sale earns, in baht. */
export interface Earnings {
  premium: number;
  compulsory: number;
  coupon: number;
  /** Extra for this way to pay, and for new business. */
  cheer: number;
  plus: number;
  /** Value-added tax within the premium's. No tax is kept of that. */
  vat?: number;
}

/** The earnings after tax. On a full transfer no tax is kept of the extra for new business. */
export function earningsAfterTax({premium, compulsory, coupon, cheer, plus, vat = 0}: Earnings, isTransfer: boolean) {
  const all = premium + compulsory + coupon + cheer;
  const tax = roundToSatang(WITHHOLDING_RATE * (all - vat + (isTransfer ? 0 : plus)));
  return {tax, earned: roundToSatang(all + plus - tax)};
}

/** The earnings after the delivery fee. When they, less a discount, don't cover the fee, the delivery is free. */
export function earningsAfterDelivery(earned: number, isFree: boolean, discount = 0, price = DELIVERY_FEE) {
  const fee = isFree ? 0 : price;
  const isWaived = !isFree && roundToSatang(earned - fee - discount) < 0;
  return {isWaived, fee: isWaived ? 0 : fee, total: isWaived ? earned : roundToSatang(earned - fee)};
}
