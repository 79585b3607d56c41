import {currentTime} from '@/core/clock';
import {isSet} from '@/core/forms/given';
import {addDays, dateText, toDate} from '@/core/lib/dates/dates';
import {checkOverTime, getOverTime} from '@/core/lib/dates/dueDates';
import {parseBaht} from '@/core/lib/payment/figures';
import type {FineTransfer, InstallmentContract, InstallmentRow, InstallmentToPay} from '@/core/records/installment';
import type {MoneyValue} from '@/core/records/payment';

/** Default fine in baht for a payment that is more than 3 days late. */
const LATE_FINE = 200;
/** Maximum number of days by which a payment can be late. The last day ends at `CLOSING_TIME`. */
const LAST_DAY = 8;
const CLOSING_TIME = '13:00';

/** Status of an instalment that was paid by Thai QR. The user still has to record the payment. */
export const PAID_BY_QR = 'tran-succ';

/**
 * Whether an unpaid instalment is locked: instalments have to be paid in order, and none can be paid once the contract
 * is cancelled.
 */
export function isLocked(
  rows: readonly InstallmentRow[],
  rowIndex: number,
  {count, status_filter}: Pick<InstallmentContract, 'count' | 'status_filter'>,
): boolean {
  const submittedCount = Number(count) || 0;
  // The next instalment can only be paid after the staff have checked the latest payment slip.
  const isChecking = rows[submittedCount - 1]?.status === 'verify';
  const unlockedCount = submittedCount + 1 - (isChecking ? 1 : 0) - (status_filter ? 1 : 0);
  return rowIndex >= unlockedCount;
}

/** Whether the deadline for late payments has passed. Only the accounts department can then accept the payment. */
function isTooLate(date: string, now: Date): boolean {
  const days = getOverTime(date, now);
  return days > LAST_DAY || (days === LAST_DAY && dateText(now, 'HH:mm') > CLOSING_TIME);
}

interface InstallmentState {
  isOverdue: boolean;
  hasInvoice: boolean;
  /** Whether the payment slip can be attached or viewed. */
  hasSlip: boolean;
  /** Whether the instalment can only be paid through the accounts department, as the deadline has passed. */
  isClosed: boolean;
}

/** Returns what can be done with an instalment now. */
export function getAvailableInstalmentActions(
  {date, status, status_filter}: Pick<InstallmentRow, 'date' | 'status' | 'status_filter'>,
  disabled: boolean,
  now: Date = currentTime(),
): InstallmentState {
  const isWaiting = status === 'wait';
  const isOverdue = isWaiting && checkOverTime(date, now);
  const isPastDeadline = isOverdue && isTooLate(date, now);
  return {
    isOverdue,
    // A late instalment has an invoice button even if earlier instalments have to be paid first.
    hasInvoice: isWaiting && !status_filter && !isPastDeadline && (isOverdue || !disabled),
    hasSlip: !disabled && !isPastDeadline,
    isClosed: isPastDeadline && !status_filter,
  };
}

/** Whether a late payment includes a fine. If so, the user chooses whether to transfer the fine separately. */
export const needsFineChoice = (
  {is_campaign}: Pick<InstallmentRow, 'is_campaign'>,
  {count_day}: Pick<InstallmentContract, 'count_day'>,
) => isSet(is_campaign) && Number(count_day) >= 4 && Number(count_day) <= LAST_DAY;

type Fined = Pick<InstallmentRow, 'date' | 'is_campaign' | 'fine'>;

/** Returns the fine that is set for the instalment, or the default fine. */
export function fineOrDefault({fine}: Pick<Fined, 'fine'>): MoneyValue {
  const ownFine = fine ?? '';
  return ownFine === '' ? LATE_FINE : ownFine;
}

/**
 * Returns the fine for paying an instalment now, or `undefined` if there is none. Calculates the days since the due
 * date instead of using the contract's `count_day`, which only applies to the next instalment.
 */
export const currentFineIfAny = (row: Fined, now: Date = currentTime()) =>
  needsFineChoice(row, {count_day: getOverTime(row.date, now)}) ? fineOrDefault(row) : undefined;

/** Returns "รวมยอด" (in one amount) if an instalment was paid by Thai QR with a fine, as one QR code covers both. */
export function findQrFineTransfer(row: InstallmentRow): FineTransfer | undefined {
  const paidAt = toDate(row.date_pay);
  return paidAt && needsFineChoice(row, {count_day: getOverTime(row.date, paidAt)}) ? 'รวมยอด' : undefined;
}

/** Returns the parameters of the payment screen. Values of the contract override those of the instalment. */
export function instalmentPaymentParams(
  row: InstallmentRow,
  contract: InstallmentContract,
  fineTransfer?: FineTransfer,
): InstallmentToPay {
  const payment: Omit<InstallmentToPay, 'quo_num'> = fineTransfer
    ? {type_attach: fineTransfer, ...row, fine: fineOrDefault(row)}
    : {...row, date_exp_qr: row.date, fine: 0};
  return {...payment, ...contract};
}

/**
 * The payment reminders. `until` is the last day on which a reminder is sent, as counted by `getOverTime`: 0 is the due
 * date, but also the day before. The customer can pay until `grace` days after the due date.
 */
const reminders = [
  {until: -1, occasion: 'แจ้งรอบ', grace: 0},
  {until: 0, occasion: 'แจ้งถึงกำหนดครบรอบ', grace: 0},
  {until: 3, occasion: 'แจ้งเกินกำหนดรอบ', grace: 3},
  {
    until: LAST_DAY,
    occasion: 'แจ้งเกินกำหนดรอบ',
    grace: LAST_DAY,
    hour: ` ก่อนเวลา ${CLOSING_TIME} น.`,
  },
];

/**
 * Returns the text of a reminder for the customer, or an empty string if there is no due date or `LAST_DAY` has passed.
 */
export function reminderTextIfAny(
  {index, amount, ...row}: Fined & Pick<InstallmentRow, 'index' | 'amount'>,
  plate?: string | null,
  now: Date = currentTime(),
): string {
  const due = toDate(row.date);
  const days = getOverTime(row.date, now);
  const reminder = reminders.find(({until}) => days <= until);
  if (!due || !reminder) return '';
  const {occasion, grace, hour = ''} = reminder;
  // If `is_campaign` is missing, the reminder assumes that late payments are fined.
  const fine = parseBaht(currentFineIfAny({...row, is_campaign: row.is_campaign ?? true}, now));
  return [
    // Non-motor contracts have no licence plate.
    ...(plate ? [`${occasion}ชำระค่าประกันรถ`, `ทะเบียน ${plate}`] : [`${occasion}ชำระค่าประกัน`]),
    `งวดที่ ${index}`,
    `จำนวน ${amount} บาท${fine ? ` และค่าปรับ ${fine} บาท` : ''}`,
    `ชำระภายในวันที่ ${dateText(addDays(due, grace), 'DD-MM-YYYY')}${hour}`,
    'ขออภัยหากท่านชำระแล้ว',
  ].join('\n');
}
