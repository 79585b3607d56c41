import type {OpenRecord} from '@/core/types/records';
import {BUDDHIST_ERA, dateText, toDate} from './dates';

// Forms ask for a date of birth in three parts, with the year of the Buddhist era. The servers know it as a day of the
// common era.

/** The day, or the empty text as long as a part is missing. `prefix` stands before the parts' names. */
export function birthDate(answers: OpenRecord, prefix = ''): string {
  const [year, month, day] = ['year', 'month', 'day'].map((part) => answers[`${prefix}birth_${part}`]);
  return year && month && day ? `${Number(year) - BUDDHIST_ERA}-${month}-${day}` : '';
}

export function birthParts(day: unknown): Record<'birth_day' | 'birth_month' | 'birth_year', string> {
  const date = toDate(day);
  return {
    birth_day: date ? dateText(date, 'DD') : '',
    birth_month: date ? dateText(date, 'MM') : '',
    birth_year: date ? String(date.getFullYear() + BUDDHIST_ERA) : '',
  };
}
