import {NumbericCheckText} from '@/constants/options';
import {convertStrToFormat} from './formats';

/** Whether a health question asks for a number: its caption then names the unit. */
export const isNumericQuestion = (caption = '') => NumbericCheckText.some((unit) => caption.includes(unit));

/**
 * The answer while it is typed: commas in the whole part, the decimals as they are. Nothing when the text is
 * no number, so that the field keeps its answer.
 */
export function typedNumber(text: string): string | null {
  const typed = /^(\d*)(\.\d*)?$/.exec(text.replaceAll(',', ''));
  if (!typed) return null;
  const [, whole, decimals = ''] = typed;
  return whole.replace(/\B(?=(\d{3})+$)/g, ',') + decimals;
}

/** The answer once the field is left, and when it is saved. */
export const finishedNumber = (typed: string) => (/\d/.test(typed) ? convertStrToFormat(typed, 'money') : '');
