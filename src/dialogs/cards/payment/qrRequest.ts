import {currentTime} from '@/core/clock';
import type {MoneyValue, ThaiQrRecord, ThaiQrRequest} from '@/core/records/payment';

/** Whether a day ("YYYY-MM-DD") is over in Thai time. */
const isDayOver = (day: string, now: Date) => now > new Date(`${day}T23:59:59.999+07:00`);

/**
 * Returns the request for the QR code of a payment. Without `date_exp_qr`, the server decides how long the code is
 * valid.
 */
export function thaiQrRequest(
  {quo_num, tel, type_pay, date_exp_qr}: ThaiQrRecord,
  amount: MoneyValue,
  now = currentTime(),
): ThaiQrRequest {
  if (!Number(type_pay)) return {quo_num: `${quo_num}0100`, amount, tel};
  const isDated = date_exp_qr && !isDayOver(date_exp_qr, now);
  return {quo_num: `${quo_num}${type_pay}`, amount, tel, date_exp_qr: isDated ? date_exp_qr : undefined};
}

/**
 * Returns the number of instalments (the first two digits of `type_pay`) if the customer is paying the first one,
 * otherwise 0.
 */
export function plannedInstalmentCount({type_pay, index}: ThaiQrRecord): number {
  const digits = String(type_pay ?? '');
  const count = !index && digits.length > 2 ? Number(digits.slice(0, 2)) : 0;
  return count > 1 ? count : 0;
}
