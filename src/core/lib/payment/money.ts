import {convertStrToFormat} from '@/core/lib/text/formats';

/** A number, or a string that contains a number without thousands separators. */
export type Amount = number | string | null | undefined;

// Don't rearrange the calculations in this file, or the results for some premiums will be rounded differently.
const toTwoDecimals = (amount: number) => amount.toFixed(2);

/** Returns a premium without value-added tax and stamp duty. */
export const amountBeforeVat = (amount: Amount): string | 0 => (amount ? toTwoDecimals(Number(amount) / 1.0743) : 0);

/** Returns a personal accident premium without stamp duty, the only tax that it includes. */
export const amountNonVat = (amount: Amount): string | 0 => (amount ? toTwoDecimals(Number(amount) / 1.004) : 0);

/** Returns the top-up commission on two premiums: 1 % of their sum, less 1 % tax. */
export function comTop(a: Amount, b: Amount): string | 0 {
  if (!a && !b) return 0;
  const commission = 0.01 * Number(a) + 0.01 * Number(b);
  return toTwoDecimals(commission - 0.01 * commission);
}

/** Removes all characters except digits and decimal points from a formatted amount. */
export const cleanAmount = (value: unknown): string => (value ? String(value).replace(/[^\d.]/g, '') : '');

/** Adds two formatted amounts, and returns the sum with thousands separators. An empty amount is treated as 0. */
export function addAmount(a: unknown = 0, b: unknown = 0): string {
  const one = Number(cleanAmount(a));
  const other = Number(cleanAmount(b));
  if (Number.isNaN(one) && Number.isNaN(other)) return '';
  return convertStrToFormat(String(one + other), 'money');
}

/**
 * Creates a function that returns the highest number of instalments for a commission percentage. Each instalment
 * reduces the commission by one percentage point, and more than `least` points have to remain. If even the lowest
 * of the `counts` is too high, the function returns `least`.
 * @param counts the possible numbers of instalments, from high to low
 */
const createCountLimit = (counts: readonly number[], least: number) => (percent: number) =>
  counts.find((count) => percent - count > least) ?? least;

/** Returns the highest number of instalments that a commission percentage allows for motor insurance. */
export const getTypePay = createCountLimit([10, 8, 6, 3], 0);
/** Like `getTypePay`, but leaves 1.5 percentage points for the cost of a card payment. */
export const getTypePayCredit = createCountLimit([10, 8, 6, 3], 1.5);
/** Like `getTypePay`, but for non-motor insurance. */
export const getTypePayNon = createCountLimit([6, 3], 0);
