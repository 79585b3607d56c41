import {convertFormatToStr} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';

/** Rate of the withholding tax on the earnings of a seller. */
export const WITHHOLDING_RATE = 0.03;
/** Default delivery fee in baht. Some delivery methods are free. */
const DELIVERY_FEE = 35;
/** Percentage points by which a card payment can reduce the commission. */
export const CARD_INSTALL_DEDUCTION = 1.5;
/** The `type_pay` of a sale if the commission is deducted from the price. */
export const NET_OF_COMMISSION = 1;
/**
 * Whether a `type_pay` is a number of instalments. Lower values have other meanings: 0 is payment in full, and 1 is
 * `NET_OF_COMMISSION`.
 */
export const isInstalmentCount = (type_pay: number) => type_pay >= 3;

/** Parses an amount and drops its sign. Returns 0 if the value is missing or isn't a number. */
export function parseBaht(value: unknown): number {
  const amount = Number(typeof value === 'number' ? Math.abs(value) : convertFormatToStr(value));
  return Number.isFinite(amount) ? amount : 0;
}

/** Parses an amount that can be negative. Returns 0 if the value is missing or isn't a number. */
export const parseSignedBaht = (value: unknown) => Number(String(value ?? '').replaceAll(',', '')) || 0;

/** Rounds an amount in baht to whole satang. */
export const roundToSatang = (amount: number) => Number(amount.toFixed(2));

/** Returns `percent` per cent of an amount, rounded to satang. A negative `percent` is treated as 0. */
export const percentageOf = (amount: number, percent: number) => roundToSatang((amount * Math.max(percent, 0)) / 100);

/** Subtracts reductions from a price. Returns at least 0, as `parseBaht` would make a negative price positive. */
export const priceAfterReductions = (price: unknown, ...reductions: number[]) =>
  Math.max(roundToSatang(reductions.reduce((rest, reduction) => rest - reduction, parseBaht(price))), 0);

/** Whether a life insurance premium is paid several times a year. These payments go directly to the insurer. */
export const isPaidByPeriod = ({pay_period}: Pick<PaymentRecord, 'pay_period'>, flow?: string) =>
  flow === 'LIFE' && Boolean(pay_period) && pay_period !== 'รายปี';

/** Lowest premium that can be paid by instalments, in baht. Doesn't apply to motor insurance. */
const LEAST_PREMIUM = 6000;

/** Returns a message if a total premium is too low for payment by instalments, and `undefined` otherwise. */
export const findTooLowPremiumMessage = (premium: unknown) =>
  parseBaht(premium) < LEAST_PREMIUM ? 'เบี้ยผ่อนได้ตั้งแต่ 6,000 บาทขึ้นไป' : undefined;

/**
 * Returns the voluntary premium (`amount`) and the compulsory premium of a sale, each with its commission in per cent.
 * All four numbers are 0 for sellers of the lowest rank, as they earn no commission.
 */
export function parseCommission(record: PaymentRecord) {
  const earns = String(record.rank_type) !== '0';
  const parseIfEarning = (value: unknown) => (earns ? parseBaht(value) : 0);
  return {
    earns,
    amount: parseIfEarning(record.amount),
    percent: parseIfEarning(record.percent),
    compulsory: parseIfEarning(record.prb_before_vat),
    percentCompulsory: parseIfEarning(record.percent_prb),
    /** Returns the percentage points by which a number of instalments reduces the commission. */
    instalmentDeduction: (count: number) =>
      isInstalmentCount(count) ? parseBaht(record.per_install?.[count] ?? count) : 0,
  };
}

export type Commission = ReturnType<typeof parseCommission>;

/**
 * A seller's earnings from a sale, in baht. `premium` and `compulsory` are the commissions on the voluntary and on the
 * compulsory premium.
 */
export interface Earnings {
  premium: number;
  compulsory: number;
  coupon: number;
  /** Sales bonus, which depends on how the customer pays. */
  cheer: number;
  /** Bonus for new members. */
  plus: number;
  /** The part of `premium` that is value-added tax. It is exempt from withholding tax. */
  vat?: number;
}

/**
 * Deducts the withholding tax from the earnings.
 * @param isPlusTaxed whether the bonus for new members is taxed, too. Payment screens don't tax it if the customer pays
 * in full by transfer
 */
export function earningsAfterTax(
  {premium, compulsory, coupon, cheer, plus, vat = 0}: Earnings,
  {isPlusTaxed}: {isPlusTaxed: boolean},
) {
  const all = premium + compulsory + coupon + cheer;
  const tax = roundToSatang(WITHHOLDING_RATE * (all - vat + (isPlusTaxed ? plus : 0)));
  return {tax, earned: roundToSatang(all + plus - tax)};
}

interface Delivery {
  isFree: boolean;
  /** Discount that the seller gives, in baht. */
  discount?: number;
  /** Delivery fee in baht. Default: `DELIVERY_FEE`. */
  price?: number;
}

/** Deducts the delivery fee from the earnings. Waives the fee if they don't cover both the fee and the discount. */
export function earningsAfterDelivery(earned: number, {isFree, discount = 0, price = DELIVERY_FEE}: Delivery) {
  const fee = isFree ? 0 : price;
  const isWaived = !isFree && roundToSatang(earned - fee - discount) < 0;
  return {isWaived, fee: isWaived ? 0 : fee, total: isWaived ? earned : roundToSatang(earned - fee)};
}
