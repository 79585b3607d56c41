import {currentTime} from '@/core/clock';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {checkHoliday} from '@/core/lib/dates/holidayCheck';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import {coverDateField} from '../amounts/optionFields';
import {proposedCoverDay} from './initialPaymentValues';

/**
 * Why no cover can start on a day, in lines.
 * @param isAsked whether the server is asked about a day that hasn't passed
 */
export async function findClosedDayReason(
  day: string,
  isAsked = true,
  now = currentTime(),
): Promise<string | undefined> {
  if (day < dateText(now))
    return `* ไม่สามารถเลือกวันที่ (${dateText(toDate(day) ?? now, 'DD-MM-YYYY')})\nเนื่องจากเป็นวันที่ผ่านมาแล้ว`;
  const closed = isAsked && (await checkHoliday(day));
  return closed ? [closed.header, closed.desc].join('\n') : undefined;
}

/**
 * The first day of a cover for which none was quoted: that of a journey, or that on which the renewed policy ends, unless
 * it is later than any cover starts. A yearly journey that is renewed may still have the start of its last year.
 */
export function impliedCoverDay(values: PaymentRecord, date_exp?: string | null, now = currentTime()) {
  const {start_date, quo_num_old} = values;
  const day =
    proposedCoverDay({date_warranty: start_date}, now) || (quo_num_old ? proposedCoverDay({date_exp}, now) : '');
  return day <= dateText(coverDateField(values, now).lastDate as Date) ? day : '';
}

/** Says that a journey begins before its cover does. Whoever wants that may have it. */
export function lateCoverWarnings({start_date, date_warranty = ''}: PaymentRecord): readonly string[] {
  const start = toDate(start_date);
  if (!start || dateText(start) >= date_warranty) return [];
  return ['ความคุ้มครองเริ่มหลังวันเดินทาง', `วันที่เดินทาง ${convertStrToFormat(start, 'date')}`];
}

/** What becomes of a day that the server doesn't take after the payment. Only the job form of a car brings it along. */
export const unsavedDayWarnings = (name = 'วันที่เริ่มคุ้มครอง', flow?: string): readonly string[] =>
  flow
    ? [`กรุณาแจ้ง${name}กับเจ้าหน้าที่คูฟ`, 'เนื่องจากระบบบันทึกวันที่ไม่สำเร็จ']
    : [`บันทึก${name}ไม่สำเร็จ`, 'ระบบจะส่งวันที่นี้ไปพร้อมการแจ้งงาน'];
