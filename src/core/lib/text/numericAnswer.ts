import {NumbericCheckText} from '@/constants/options';
import {toArabicDigits} from './digits';
import {convertStrToFormat, formatTypedMoney} from './formats';

/** Whether a health question expects a number, which is the case if its label contains a unit. */
export const isNumericQuestion = (caption = '') => NumbericCheckText.some((unit) => caption.includes(unit));

/**
 * Formats a numeric answer while the user is typing. The answer is a number or a range, such as 5-10 cigarettes a day.
 * Returns `null` for any other text, so that the field keeps its previous answer.
 */
export function formatTypedNumber(text: string): string | null {
  const typed = toArabicDigits(text)
    .replaceAll(',', '')
    .replace(/\s*-\s*/, '-');
  if (!/^(\d+(\.\d*)?-)?\d*(\.\d*)?$/.test(typed)) return null;
  // Keeps leading zeros, as a user may replace the first digit of a number: "1,000" becomes "000", then "2,000".
  const groupDigits = (number: string) => (/^0\d/.test(number) ? number : formatTypedMoney(number));
  return typed.split('-').map(groupDigits).join('-');
}

/** Formats a numeric answer after the user has finished typing. An incomplete range such as "5-" becomes "5". */
export const formatFinishedNumber = (typed: string) =>
  typed
    .split('-')
    .filter((number) => /\d/.test(number))
    .map((number) => convertStrToFormat(number, 'money'))
    .join('-');
