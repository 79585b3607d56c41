import {currentTime} from '@/core/clock';
import type {MoneyValue, ThaiQrRequest} from '@/core/records/payment';
import type {OpenRecord} from '@/core/types/records';

/** What the Thai QR card reads of a payment, besides the fields that its lines name. */
export interface ThaiQrRecord extends OpenRecord {
  quo_num: string;
  tel?: string;
  /** Four digits: how many instalments there are, and which one is paid. Empty for a payment without instalments. */
  type_pay?: MoneyValue;
  /** "tran-succ" when paid. */
  status?: string;
  /** Day until which the code can be paid. */
  date_exp_qr?: string;
  /** The number of a later instalment that is paid alone. */
  index?: MoneyValue;
  /** Text of the instalment plan. */
  str?: string;
  /** Set when a late instalment is paid: `amount` and its `fine` are told apart. */
  type_attach?: string;
  amount?: MoneyValue;
  fine?: MoneyValue;
}

/** Whether a day ("YYYY-MM-DD") is over in Thailand, where the code is paid. */
const isOver = (day: string, now: Date) => now > new Date(`${day}T23:59:59.999+07:00`);

/** The question for the QR code of a payment. A late instalment leaves it to the server how long its code is valid. */
export function thaiQrRequest(
  {quo_num, tel, type_pay, date_exp_qr}: ThaiQrRecord,
  amount: MoneyValue,
  now = currentTime(),
): ThaiQrRequest {
  if (!Number(type_pay)) return {quo_num: `${quo_num}0100`, amount, tel};
  const isDated = date_exp_qr && !isOver(date_exp_qr, now);
  return {quo_num: `${quo_num}${type_pay}`, amount, tel, ...(isDated && {date_exp_qr})};
}

/** The number of instalments of which the first is paid now; 0 without a plan. */
export function plannedCount({type_pay, index}: ThaiQrRecord): number {
  const digits = String(type_pay ?? '');
  const count = !index && digits.length > 2 ? Number(digits.slice(0, 2)) : 0;
  return count > 1 ? count : 0;
}
