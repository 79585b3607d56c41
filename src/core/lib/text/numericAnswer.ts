import {NumbericCheckText} from '@/constants/options';
import {inArabicDigits} from './digits';
import {convertStrToFormat, typedMoney} from './formats';

/** Whether a health question asks for a number: its caption then names the unit. */
export const isNumericQuestion = (caption = '') => NumbericCheckText.some((unit) => caption.includes(unit));

/** The answer as it is shown while it is typed. Nothing when the text is no number, so that the field keeps its answer. */
export function typedNumber(text: string): string | null {
  const typed = inArabicDigits(text).replaceAll(',', '');
  return /^\d*(\.\d*)?$/.test(typed) ? typedMoney(typed) : null;
}

/** The answer once the field is left, and when it is saved. */
export const finishedNumber = (typed: string) => (/\d/.test(typed) ? convertStrToFormat(typed, 'money') : '');
