import {currentTime} from '@/core/clock';
import {CHECK_HOLIDAY} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {HolidayText} from './coverDates';
import {dateText, toDate} from './dates';

export interface CoverDateWarning {
  type: 'warning';
  position: 'bottom';
  icon: 'warning';
  message: string;
  description: string;
}

function warningLines({type, time}: HolidayText, day: string, today: string): [message: string, description: string] {
  switch (type) {
    case 'over20':
      return [`* เลือกความคุ้มครองได้ตั้งแต่วันที่ (${day})`, `เนื่องจากเกินเวลา ${time} น.`];
    case 'overRange':
      return ['* แจ้งงานระหว่างวันที่ 29/12/63 ถึง 03/01/64', 'เลือกวันคุ้มครองได้ ตั้งแต่วันที่ 4 ม.ค. 64 เป็นต้นไป'];
    case 'sunday':
    case 'sunday_warn':
      return [`* ไม่สามารถเลือกวันที่ (${day})`, 'เนื่องจากเป็นวันอาทิตย์ กรุณาเลือกวุนคุ้มครองอื่นๆ'];
    case 'holiday':
      return [`* ไม่สามารถเลือกวันที่ (${day})`, 'เนื่องจากเป็นวันหยุดบริษัท'];
    case 'over18':
    case 'over16':
      return [`* ไม่สามารถเลือกวันที่ (${today})`, `เนื่องจากเกินเวลา ${time} น.`];
    // The server may send reasons that this version of the app doesn't know.
    default:
      return [`* ไม่สามารถเลือกวันที่ (${day})`, 'กรุณาเลือกวันอื่น'];
  }
}

/**
 * Returns the warning that cover can't start on `day` or, for "over20", that `day` is the first day on which it can.
 */
export function textWarning(text: HolidayText, day: Date | string, now: Date = currentTime()): CoverDateWarning {
  const date = toDate(day);
  const [message, description] = warningLines(
    text,
    date ? dateText(date, 'DD-MM-YYYY') : String(day),
    dateText(now, 'DD-MM-YYYY'),
  );
  return {type: 'warning', position: 'bottom', icon: 'warning', message, description};
}

/** Checks with the server whether cover can start on a day ("YYYY-MM-DD"). Resolves to a warning if it can't. */
export async function checkHoliday(day: string): Promise<{header: string; desc: string} | undefined> {
  const response = await POST(CHECK_HOLIDAY, {full_day: day});
  const text = response?.success ? response.result?.text_holiday : undefined;
  if (!text?.type) return undefined;
  const {message, description} = textWarning(text, day);
  return {header: message, desc: description};
}
