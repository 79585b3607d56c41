import {currentTime} from '@/core/clock';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {checkHoliday} from '@/core/lib/dates/holidayCheck';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import {coverDateField} from '../amounts/optionFields';
import {proposedCoverDay} from './initialPaymentValues';

/**
 * Returns a message in two lines if cover can't start on a day, because it has passed or because the server says so.
 * @param shouldAskServer whether to check the day on the server, too
 */
export async function fetchClosedDayReason(
  day: string,
  shouldAskServer = true,
  now = currentTime(),
): Promise<string | undefined> {
  if (day < dateText(now))
    return `* ไม่สามารถเลือกวันที่ (${dateText(toDate(day) ?? now, 'DD-MM-YYYY')})\nเนื่องจากเป็นวันที่ผ่านมาแล้ว`;
  const closed = shouldAskServer && (await checkHoliday(day));
  return closed ? [closed.header, closed.desc].join('\n') : undefined;
}

/**
 * Returns the first day of cover if none was quoted: the start of the journey, or else the day on which the renewed
 * policy ends. Returns an empty string if these days have passed or are too far in the future.
 */
export function impliedCoverDay(values: PaymentRecord, date_exp?: string | null, now = currentTime()) {
  const {start_date, quo_num_old} = values;
  const day =
    proposedCoverDay({date_warranty: start_date}, now) || (quo_num_old ? proposedCoverDay({date_exp}, now) : '');
  return day <= dateText(coverDateField(values, now).lastDate as Date) ? day : '';
}

/** Returns a warning, one string per line, if the journey starts before its cover. The user can ignore it. */
export function lateCoverWarnings({start_date, date_warranty = ''}: PaymentRecord): readonly string[] {
  const start = toDate(start_date);
  if (!start || dateText(start) >= date_warranty) return [];
  return ['ความคุ้มครองเริ่มหลังวันเดินทาง', `วันที่เดินทาง ${convertStrToFormat(start, 'date')}`];
}

/**
 * Returns a warning about a first day of cover that the server didn't save after the payment. The job form for motor
 * insurance submits the day again. For other insurance, the user has to tell the staff.
 */
export const unsavedDayWarnings = (name = 'วันที่เริ่มคุ้มครอง', flow?: string): readonly string[] =>
  flow
    ? [`กรุณาแจ้ง${name}กับเจ้าหน้าที่คูฟ`, 'เนื่องจากระบบบันทึกวันที่ไม่สำเร็จ']
    : [`บันทึก${name}ไม่สำเร็จ`, 'ระบบจะส่งวันที่นี้ไปพร้อมการแจ้งงาน'];
