import {convertStrToFormat} from '@/core/lib/text/formats';

/** A number, or a text that holds one without separators. */
export type Amount = number | string | null | undefined;

// The factors stand as they are multiplied: another way to write them would round some premiums differently.
const toTwoDecimals = (amount: number) => amount.toFixed(2);

/** The premium without value-added tax and stamp duty. */
export const amountBeforeVat = (amount: Amount): string | 0 => (amount ? toTwoDecimals(Number(amount) / 1.0743) : 0);

/** The same for a personal-accident premium, which bears stamp duty only. */
export const amountNonVat = (amount: Amount): string | 0 => (amount ? toTwoDecimals(Number(amount) / 1.004) : 0);

/** The top-up commission on two premiums: one per cent of them, less one per cent tax. */
export function comTop(a: Amount, b: Amount): string | 0 {
  if (!a && !b) return 0;
  const commission = 0.01 * Number(a) + 0.01 * Number(b);
  return toTwoDecimals(commission - 0.01 * commission);
}

/** The digits and points of a shown amount. */
export const cleanAmount = (value: unknown): string => (value ? String(value).replace(/[^\d.]/g, '') : '');

/** The sum of two shown amounts, as it is shown. Nothing when neither can be read. */
export function addAmount(a: unknown = 0, b: unknown = 0): string {
  const one = Number(cleanAmount(a));
  const other = Number(cleanAmount(b));
  if (Number.isNaN(one) && Number.isNaN(other)) return '';
  return convertStrToFormat(String(one + other), 'money');
}

/** The greatest of some numbers of instalments that leaves the seller more than `least` of the commission. */
const createCountLimit = (counts: readonly number[], least: number) => (percent: number) =>
  counts.find((count) => percent - count > least) ?? least;

/** How many instalments a commission percentage allows: motor insurance by transfer, by card, and non-motor. */
export const getTypePay = createCountLimit([10, 8, 6, 3], 0);
export const getTypePayCredit = createCountLimit([10, 8, 6, 3], 1.5);
export const getTypePayNon = createCountLimit([6, 3], 0);
