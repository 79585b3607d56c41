import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {currentTime} from '@/core/clock';
import type {FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {addYears, BUDDHIST_ERA, dateText, toDate} from './dates';
import {getMonthInThailand} from './monthNames';

// Forms have separate fields for the day, month and year of birth, with the year in the Buddhist era. The servers
// mostly use a single date in the common era.

/**
 * Returns the date of birth as "YYYY-MM-DD", or an empty string if a part is missing. The keys of the three answers
 * start with `prefix`.
 */
export function birthDate(answers: OpenRecord, prefix = ''): string {
  const year = answers[`${prefix}birth_year`];
  const month = answers[`${prefix}birth_month`];
  const day = answers[`${prefix}birth_day`];
  return year && month && day ? `${Number(year) - BUDDHIST_ERA}-${month}-${day}` : '';
}

export function splitBirthDate(day: unknown): Record<'birth_day' | 'birth_month' | 'birth_year', string> {
  const date = toDate(day);
  return {
    birth_day: date ? dateText(date, 'DD') : '',
    birth_month: date ? dateText(date, 'MM') : '',
    birth_year: date ? String(date.getFullYear() + BUDDHIST_ERA) : '',
  };
}

/** Returns an age in completed years: 0 for a date in the future, `undefined` if there is no valid date. */
export function calculateAge(birthday: unknown, now = currentTime()): number | undefined {
  const born = toDate(birthday);
  if (!born) return undefined;
  const years = now.getFullYear() - born.getFullYear();
  return Math.max(0, addYears(born, years) > now ? years - 1 : years);
}

const LEAP_YEAR = 2000;

/** Returns the number of days in a month (1 to 12) of a year in the common era. */
const countDays = (month: number, year: number) => new Date(year, month, 0).getDate();

/**
 * Returns the `ref`s of the day, month and year fields of a date, given one of these fields. Returns `undefined` if the
 * field isn't part of a date.
 */
function findDateRefs({ref = '', dateRefs}: FormField): readonly string[] | undefined {
  if (dateRefs) return dateRefs;
  const [, start, part, end] = /^(.*_)(day|month|year)(.*)$/.exec(ref) ?? [];
  return part ? ['day', 'month', 'year'].map((name) => start + name + end) : undefined;
}

/**
 * Returns a warning if a new day, month or year results in a date that doesn't exist, such as 31 February. Parts that
 * are still missing don't cause a warning. Works for all dates that are entered in three fields, such as a date of
 * birth or the expiry date of a card.
 */
export function impossibleDateMessage(
  field: FormField,
  chosen: unknown,
  answers: OpenRecord,
): FlashMessage | undefined {
  const refs = findDateRefs(field);
  if (!refs) return undefined;
  const [day, month, year] = refs.map((ref) => Number((ref === field.ref ? chosen : answers[ref]) || 0));
  if (!month) return undefined;

  // A year up to 543 is missing (0) or still being typed, such as 257 for 2570.
  const isYearKnown = year > BUDDHIST_ERA;
  const isInvalid = day > countDays(month, isYearKnown ? year - BUDDHIST_ERA : LEAP_YEAR);
  if (!isInvalid) return undefined;

  const isLeapDay = day <= countDays(month, LEAP_YEAR);
  const isDayField = field.ref === refs[0];
  return {
    type: 'warn',
    header: `ไม่มีวันที่ ${day} ${getMonthInThailand(month - 1)}${isLeapDay ? ` ${year}` : ''}`,
    ...(!isDayField && {desc: 'กรุณาเลือกวันที่ใหม่ก่อน'}),
  };
}
