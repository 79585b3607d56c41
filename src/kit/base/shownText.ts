import {extractAmount} from '@/core/lib/text/digits';
import {convertStrToFormat, formatTypedMoney} from '@/core/lib/text/formats';
import {normalizeLines, toComparableText} from '@/core/lib/text/text';
import {keepsTypedText} from '@/platform/caret';

export interface TextBoxState {
  /**
   * How the answer is shown once the box has been left; until then, and while it is typed in, it is shown as stored. On
   * phones only amounts and dates change so when they are typed in.
   * Phone numbers and dates are shown so from the start, as everywhere else, and so is what follows from another answer.
   */
  format?: string;
  /** An amount, of the format `money`, that has its commas also while it is typed in. */
  isGrouped?: boolean;
  /** The answer with which the box opened. */
  initialAnswer: string;
  isFocused: boolean;
  wasLeft: boolean;
  /** What was typed last, and what the box showed before, which comes back when an answer is refused. */
  lastTexts: readonly string[];
}

const alwaysFormatted: readonly unknown[] = ['phone_number', 'date'];

export const isMoneyFormat = (format?: string) => format?.startsWith('money') === true;

const hasSameLetters = (one: string, other: string) => toComparableText(one) === toComparableText(other);

/** What a text box shows for its answer. */
export function shownText(
  answer: string,
  {format, isGrouped, initialAnswer, isFocused, wasLeft, lastTexts}: TextBoxState,
): string {
  const [typed = '', before = ''] = lastTexts;
  // A browser fills in boxes that have no focus. What else changes there follows from another answer.
  const isChangedElsewhere = !typed && answer !== initialAnswer;
  const isSum = isMoneyFormat(format);
  const stored = isGrouped ? formatTypedMoney(answer) : answer;
  const isFormatted = wasLeft || isChangedElsewhere || isGrouped || alwaysFormatted.includes(format);
  const formatted = isFormatted ? convertStrToFormat(answer, format) : stored;

  // On phones the text stays as it was typed, or as it stood there, as long as the answer says the same.
  if (keepsTypedText && isFocused && !isSum)
    return [...lastTexts, formatted].find((text) => hasSameLetters(text, answer)) ?? answer;

  // Where the first digits of an amount were deleted, others follow before the zeros that are left.
  const hasDeletedFirstDigits = isGrouped && /^,?0/.test(typed) && typed.length < before.length;
  if (hasDeletedFirstDigits && Number(extractAmount(typed)) === Number(extractAmount(answer))) return typed;

  // What only reads like the answer stands there until the box is left, such as a blank, as another word may follow. So
  // does the point of an amount, with decimals that the answer doesn't take: without them the next digit would make the
  // whole number longer.
  const isUnfinished =
    normalizeLines(typed) === answer ||
    // Browsers tell no cursor of an e-mail address, which would end up behind it without the blank.
    (format === 'email' && typed.replace(/\s/g, '') === answer) ||
    (isSum && typed.replace(/\.[\d.]*$/, '') === stored);
  if (isUnfinished && typed !== answer) return typed;

  return isFocused ? stored : formatted;
}
