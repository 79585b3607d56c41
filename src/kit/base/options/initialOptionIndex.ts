import {currentTime} from '@/core/clock';
import {BUDDHIST_ERA} from '@/core/lib/dates/dates';
import type {FieldOption, FormField} from '@/core/types/form';
import {isCurrentAnswer} from './isCurrentAnswer';

/** So many options are in sight at once, and so many of them stand above the one for which the sheet opens there. */
const IN_SIGHT = 7;
const ABOVE = 3;

/** Where most buyers are found among the birth years. */
const LIKELY_AGE = 40;

function likelyBirthYearIndex(options: readonly FieldOption[], valueKey: string, now: Date) {
  const year = now.getFullYear() + BUDDHIST_ERA - LIKELY_AGE;
  const distances = options.map((option) => Math.abs(Number(option[valueKey]) - year));
  return distances.indexOf(Math.min(...distances));
}

/** The option with which a field's list begins when it opens, so that the present answer is in sight. */
export function initialOptionIndex(
  options: readonly FieldOption[],
  answer: unknown,
  [labelKey, valueKey]: readonly [string, string],
  {ref}: FormField,
  now = currentTime(),
): number {
  const present = options.findIndex((option) => isCurrentAnswer(option, answer, [labelKey, valueKey]));
  const place = present < 0 && ref?.includes('birth_year') ? likelyBirthYearIndex(options, valueKey, now) : present;
  return place < IN_SIGHT - 1 ? 0 : Math.min(place - ABOVE, options.length - IN_SIGHT);
}
