import {extractAmount} from '@/core/lib/text/digits';
import {convertStrToFormat, formatTypedMoney} from '@/core/lib/text/formats';
import {normalizeLines, toComparableText} from '@/core/lib/text/text';
import {keepsTypedText} from '@/platform/caret';

export interface TextBoxState {
  /**
   * Display format of the answer. Applied as soon as the user has left the text box, and from the start to phone
   * numbers, dates and answers that were set by another answer. While the text box has the focus, the answer is shown
   * as stored. On phones, that only applies to amounts and dates: the text of other answers stays as it is.
   */
  format?: string;
  /** Whether an amount (format `money`) has its commas even while the user is typing. */
  isGrouped?: boolean;
  /** The answer when the text box was mounted. */
  initialAnswer: string;
  isFocused: boolean;
  wasLeft: boolean;
  /**
   * The last typed text, and the text that was displayed before. The latter is restored if the new answer is rejected.
   */
  lastTexts: readonly string[];
}

const alwaysFormatted: readonly unknown[] = ['phone_number', 'date'];

export const isMoneyFormat = (format?: string) => format?.startsWith('money') === true;

const hasSameLetters = (one: string, other: string) => toComparableText(one) === toComparableText(other);

/** Returns the text that a text box displays for its answer. */
export function shownText(
  answer: string,
  {format, isGrouped, initialAnswer, isFocused, wasLeft, lastTexts}: TextBoxState,
): string {
  const [typed = '', before = ''] = lastTexts;
  // Browsers can also fill in text boxes that don't have the focus. Any other change there was caused by another
  // answer.
  const isChangedElsewhere = !typed && answer !== initialAnswer;
  const isSum = isMoneyFormat(format);
  const stored = isGrouped ? formatTypedMoney(answer) : answer;
  const isFormatted = wasLeft || isChangedElsewhere || isGrouped || alwaysFormatted.includes(format);
  const formatted = isFormatted ? convertStrToFormat(answer, format) : stored;

  // On phones, the typed or previously displayed text stays in place as long as it means the same as the answer.
  if (keepsTypedText && isFocused && !isSum)
    return [...lastTexts, formatted].find((text) => hasSameLetters(text, answer)) ?? answer;

  // If the user has deleted the first digits of an amount, the remaining zeros stay: new digits will be typed before
  // them.
  const hasDeletedFirstDigits = isGrouped && /^,?0/.test(typed) && typed.length < before.length;
  if (hasDeletedFirstDigits && Number(extractAmount(typed)) === Number(extractAmount(answer))) return typed;

  // Text that differs from the answer only in its notation stays until the user leaves the box. After a trailing space,
  // for example, another word may follow. The same applies to the decimal point of an amount, and to decimals that the
  // answer doesn't include: without them, the next digit would be appended to the whole number.
  const isUnfinished =
    normalizeLines(typed) === answer ||
    // Browsers don't report the caret position in e-mail fields. Removing the space would move the caret to the end.
    (format === 'email' && typed.replace(/\s/g, '') === answer) ||
    (isSum && typed.replace(/\.[\d.]*$/, '') === stored);
  if (isUnfinished && typed !== answer) return typed;

  return isFocused ? stored : formatted;
}
