import {extractAmount} from '@/core/lib/text/digits';
import {convertStrToFormat, formatTypedMoney} from '@/core/lib/text/formats';
import {normalizeLines, toComparableText} from '@/core/lib/text/text';
import {keepsTypedText} from '@/platform/caret';

export interface TextBoxState {
  /** Display format of the answer, such as `money`. */
  format?: string;
  /** Whether an amount (format `money`) has its commas even while the user is typing. */
  isGrouped?: boolean;
  /** The answer when the text box was mounted. */
  initialAnswer: string;
  isFocused: boolean;
  wasBlurred: boolean;
  /**
   * The text that the user typed last, and the text that was displayed before. If the form rejects the typed text, the
   * previous text is displayed again.
   */
  lastTexts: readonly string[];
}

const alwaysFormatted: readonly unknown[] = ['phone_number', 'date'];

export const isMoneyFormat = (format?: string) => format?.startsWith('money') === true;

const hasSameLetters = (one: string, other: string) => toComparableText(one) === toComparableText(other);

/** Whether an answer is displayed in its format while its text box doesn't have the focus. */
function isFormatted(answer: string, {format, isGrouped, initialAnswer, wasBlurred, lastTexts}: TextBoxState): boolean {
  // Whether the form has changed the answer, rather than the user or the browser's autofill.
  const isChangedElsewhere = !lastTexts[0] && answer !== initialAnswer;
  return wasBlurred || isChangedElsewhere || isGrouped || alwaysFormatted.includes(format);
}

/** Whether the user has just deleted the first digits of an amount, so that the first remaining digit is a zero. */
function hasDeletedFirstDigits(answer: string, {isGrouped, lastTexts: [typed = '', previousText = '']}: TextBoxState) {
  const isShortened = isGrouped && /^,?0/.test(typed) && typed.length < previousText.length;
  return isShortened && Number(extractAmount(typed)) === Number(extractAmount(answer));
}

/**
 * Whether to leave the typed text in place although the stored answer is different, as the user may still be typing.
 * For example, "5.0" is stored as "5", but the user may go on to type "5.05".
 */
function isUnfinished(typed: string, answer: string, focusedText: string, format?: string): boolean {
  if (typed === answer) return false;
  if (normalizeLines(typed) === answer) return true;
  // Leaves spaces in an e-mail address. Removing one would move the caret to the end, as browsers don't report the
  // caret position in e-mail fields.
  if (format === 'email') return typed.replace(/\s/g, '') === answer;
  return isMoneyFormat(format) && typed.replace(/\.[\d.]*$/, '') === focusedText;
}

/** Returns the text that a text box displays for its answer. */
export function shownText(answer: string, box: TextBoxState): string {
  const {format, isGrouped, isFocused, lastTexts} = box;
  const focusedText = isGrouped ? formatTypedMoney(answer) : answer;
  const formatted = isFormatted(answer, box) ? convertStrToFormat(answer, format) : focusedText;

  // On phones and tablets, only amounts are reformatted while the user is typing (see `keepsTypedText`).
  if (keepsTypedText && isFocused && !isMoneyFormat(format))
    return [...lastTexts, formatted].find((text) => hasSameLetters(text, answer)) ?? answer;

  const [typed = ''] = lastTexts;
  // The remaining zeros stay, as the user may type new digits before them.
  if (hasDeletedFirstDigits(answer, box)) return typed;
  if (isUnfinished(typed, answer, focusedText, format)) return typed;
  return isFocused ? focusedText : formatted;
}
