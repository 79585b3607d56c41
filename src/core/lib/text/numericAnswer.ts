import {NumbericCheckText} from '@/constants/options';
import {toArabicDigits} from './digits';
import {convertStrToFormat, formatTypedMoney} from './formats';

/** Whether a health question asks for a number: its caption then names the unit. */
export const isNumericQuestion = (caption = '') => NumbericCheckText.some((unit) => caption.includes(unit));

/**
 * The answer as it is shown while it is typed: a number, or one that leads to another, such as 5-10 cigarettes a day.
 * Nothing when the text is neither, so that the field keeps its answer.
 */
export function formatTypedNumber(text: string): string | null {
  const typed = toArabicDigits(text)
    .replaceAll(',', '')
    .replace(/\s*-\s*/, '-');
  if (!/^(\d+(\.\d*)?-)?\d*(\.\d*)?$/.test(typed)) return null;
  // Where the first digits were deleted, others follow before the zeros that are left.
  const groupDigits = (number: string) => (/^0\d/.test(number) ? number : formatTypedMoney(number));
  return typed.split('-').map(groupDigits).join('-');
}

/** The answer once the field is left, and when it is saved. */
export const formatFinishedNumber = (typed: string) =>
  typed
    .split('-')
    .filter((number) => /\d/.test(number))
    .map((number) => convertStrToFormat(number, 'money'))
    .join('-');
