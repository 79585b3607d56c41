import {currentTime} from '@/core/clock';
import {isSet} from '@/core/forms/given';
import {addDays, dateText, toDate} from '@/core/lib/dates/dates';
import {checkOverTime, getOverTime} from '@/core/lib/dates/dueDates';
import {parseBaht} from '@/core/lib/payment/figures';
import type {FineWay, InstallmentContract, InstallmentRow, InstallmentToPay} from '@/core/records/installment';
import type {MoneyValue} from '@/core/records/payment';

/** Baht that a payment costs under a campaign once it is more than 3 days late. An instalment may name another fine. */
const LATE_FINE = 200;
/** The last day after the due date on which a payment is taken, and until when on that day. */
const LAST_DAY = 8;
const CLOSING_TIME = '13:00';

/** Paid by Thai QR, which the app has yet to record. */
export const PAID_BY_QR = 'tran-succ';

type Terms = Pick<InstallmentContract, 'count' | 'status_filter'>;

/** Whether an instalment waits for those before it. `position` counts from 0. */
export function isLocked(rows: readonly InstallmentRow[], position: number, {count, status_filter}: Terms): boolean {
  const reached = Number(count) || 0;
  // The next one can be paid when the office has checked the latest slip.
  const isChecking = rows[reached - 1]?.status === 'verify';
  const place = isChecking ? position + 1 : position;
  return status_filter ? place >= reached : place > reached;
}

/** Whether only the accounts department can still take a payment. */
function isTooLate(date: string, now: Date): boolean {
  const days = getOverTime(date, now);
  return days > LAST_DAY || (days === LAST_DAY && dateText(now, 'HH:mm') > CLOSING_TIME);
}

interface InstallmentState {
  isOverdue: boolean;
  hasInvoice: boolean;
  /** The slip can be attached or seen. */
  hasSlip: boolean;
  isClosed: boolean;
}

/** What can be done with an instalment now. */
export function getInstalmentState(
  {date, status, status_filter}: Pick<InstallmentRow, 'date' | 'status' | 'status_filter'>,
  disabled: boolean,
  now: Date = currentTime(),
): InstallmentState {
  const isWaiting = status === 'wait';
  const isOverdue = isWaiting && checkOverTime(date, now);
  const isClosed = isOverdue && isTooLate(date, now);
  return {
    isOverdue,
    // Also for one that can't be paid yet, once it is late.
    hasInvoice: isWaiting && !status_filter && !isClosed && (isOverdue || !disabled),
    hasSlip: !disabled && !isClosed,
    isClosed: isClosed && !status_filter,
  };
}

/** Whether the agent has to say how the fine is transferred before paying. */
export const needsFineChoice = (
  {is_campaign}: Pick<InstallmentRow, 'is_campaign'>,
  {count_day}: Pick<InstallmentContract, 'count_day'>,
) => isSet(is_campaign) && Number(count_day) >= 4 && Number(count_day) <= LAST_DAY;

type Fined = Pick<InstallmentRow, 'date' | 'is_campaign' | 'fine'>;

/** What an instalment that is fined costs on top. */
export function calculateFine({fine}: Pick<Fined, 'fine'>): MoneyValue {
  const named = fine ?? '';
  return named === '' ? LATE_FINE : named;
}

/** The fine of an instalment that is paid now, by its own day: contracts count the days of the next one alone. */
export const currentFine = (row: Fined, now: Date = currentTime()) =>
  needsFineChoice(row, {count_day: getOverTime(row.date, now)}) ? calculateFine(row) : undefined;

/** How the fine of an instalment was paid by Thai QR: with it, as the code asks for both once that is late. */
export function finePaidByQr(row: InstallmentRow): FineWay | undefined {
  const paidAt = toDate(row.date_pay);
  return paidAt && needsFineChoice(row, {count_day: getOverTime(row.date, paidAt)}) ? 'รวมยอด' : undefined;
}

/** What the payment screen starts from. Where instalment and contract name a thing alike, that of the contract counts. */
export function attachParams(row: InstallmentRow, contract: InstallmentContract, way?: FineWay): InstallmentToPay {
  const fined = {type_attach: way, ...row, fine: calculateFine(row)};
  // A payment screen that is still open keeps what it isn't given.
  const unset = {
    type_attach: undefined,
    date_exp_qr: undefined,
    idcar: undefined,
    na_bank: undefined,
    no_bank: undefined,
  };
  return {...unset, ...(way ? fined : {...row, date_exp_qr: row.date, fine: 0}), ...contract};
}

/** How a reminder begins and how many days it gives, by the last day after the due date on which it is sent. */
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

/** What the customer is told of an instalment; nothing when it is too late to pay it. */
export function reminderText(
  {index, amount, ...row}: Fined & Pick<InstallmentRow, 'index' | 'amount'>,
  plate?: string,
  now: Date = currentTime(),
): string {
  const due = toDate(row.date);
  const days = getOverTime(row.date, now);
  const reminder = reminders.find(({until}) => days <= until);
  if (!due || !reminder) return '';
  const {occasion, grace, hour = ''} = reminder;
  // Without the mark nobody knows of a campaign: then the customer is warned.
  const fine = parseBaht(currentFine({...row, is_campaign: row.is_campaign ?? true}, now));
  return [
    // Not every contract is about a car.
    ...(plate ? [`${occasion}ชำระค่าประกันรถ`, `ทะเบียน ${plate}`] : [`${occasion}ชำระค่าประกัน`]),
    `งวดที่ ${index}`,
    `จำนวน ${amount} บาท${fine ? ` และค่าปรับ ${fine} บาท` : ''}`,
    `ชำระภายในวันที่ ${dateText(addDays(due, grace), 'DD-MM-YYYY')}${hour}`,
    'ขออภัยหากท่านชำระแล้ว',
  ].join('\n');
}
