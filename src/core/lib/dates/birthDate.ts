import type {FlashMessage} from '@/core/alert/dropDownHolder';
import {currentTime} from '@/core/clock';
import type {FormField} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {addYears, BUDDHIST_ERA, dateText, toDate} from './dates';
import {getMonthInThailand} from './monthNames';

// Forms ask for a date of birth in three parts, with the year of the Buddhist era. The servers know it as a day of the
// common era.

/** The day, or the empty text as long as a part is missing. `prefix` stands before the parts' names. */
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

/** The years of life that somebody has completed; none before the day on which they are born. */
export function calculateAge(birthday: unknown, now = currentTime()): number | undefined {
  const born = toDate(birthday);
  if (!born) return undefined;
  const years = now.getFullYear() - born.getFullYear();
  return Math.max(0, addYears(born, years) > now ? years - 1 : years);
}

const LEAP_YEAR = 2000;

/** The answers that make up a date beside this one: day, month and year. Other fields have none. */
function findDateRefs({ref = '', dateRefs}: FormField): readonly string[] | undefined {
  if (dateRefs) return dateRefs;
  const [, start, part, end] = /^(.*_)(day|month|year)(.*)$/.exec(ref) ?? [];
  return part ? ['day', 'month', 'year'].map((name) => start + name + end) : undefined;
}

/**
 * Why a part can't be chosen beside the others of its date, as there is no 31 February. Parts that are still missing rule
 * nothing out. The days on which a card runs out or somebody was treated are asked for in the same way.
 */
export function findInvalidDateMessage(
  field: FormField,
  chosen: unknown,
  answers: OpenRecord,
): FlashMessage | undefined {
  const parts = findDateRefs(field);
  if (!parts) return undefined;
  const [day, month, year] = parts.map((ref) => Number((ref === field.ref ? chosen : answers[ref]) || 0));
  const daysIn = (of: number) => new Date(of, month, 0).getDate();
  // A year that is typed has fewer digits at first.
  const isYearKnown = year > BUDDHIST_ERA;
  if (!month || !(day > daysIn(isYearKnown ? year - BUDDHIST_ERA : LEAP_YEAR))) return undefined;
  const isLeapDay = day <= daysIn(LEAP_YEAR);
  return {
    type: 'warn',
    header: `ไม่มีวันที่ ${day} ${getMonthInThailand(month - 1)}${isLeapDay ? ` ${year}` : ''}`,
    ...(field.ref !== parts[0] && {desc: 'กรุณาเลือกวันที่ใหม่ก่อน'}),
  };
}
