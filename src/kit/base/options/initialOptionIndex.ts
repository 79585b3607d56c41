import {currentTime} from '@/core/clock';
import {BUDDHIST_ERA} from '@/core/lib/dates/dates';
import type {FieldOption, FormField} from '@/core/types/form';
import {isCurrentAnswer} from './isCurrentAnswer';

/** Number of options that fit into the visible part of the list. */
const VISIBLE_COUNT = 7;
/** Minimum number of options visible above the current answer, unless the list opens at the top. */
const MIN_COUNT_ABOVE = 3;

/** The most likely age of a buyer. Determines where a list of birth years opens if no year has been selected. */
const LIKELY_AGE = 40;

function likelyBirthYearIndex(options: readonly FieldOption[], valueKey: string, now: Date) {
  const year = now.getFullYear() + BUDDHIST_ERA - LIKELY_AGE;
  const distances = options.map((option) => Math.abs(Number(option[valueKey]) - year));
  return distances.indexOf(Math.min(...distances));
}

/**
 * Returns the index of the option at which the list opens, so that the current answer is visible. Without an answer, a
 * list of birth years opens near a likely year.
 */
export function initialOptionIndex(
  options: readonly FieldOption[],
  answer: unknown,
  [labelKey, valueKey]: readonly [string, string],
  {ref}: FormField,
  now = currentTime(),
): number {
  const answerIndex = options.findIndex((option) => isCurrentAnswer(option, answer, [labelKey, valueKey]));
  const index =
    answerIndex < 0 && ref?.includes('birth_year') ? likelyBirthYearIndex(options, valueKey, now) : answerIndex;
  return index < VISIBLE_COUNT - 1 ? 0 : Math.min(index - MIN_COUNT_ABOVE, options.length - VISIBLE_COUNT);
}
