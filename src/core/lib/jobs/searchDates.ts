import {currentTime} from '@/core/clock';
import {birthDate, calculateAge} from '@/core/lib/dates/birthDate';
import {dateText, toDate} from '@/core/lib/dates/dates';
import type {OpenRecord} from '@/core/types/records';

const DAY = 24 * 60 * 60 * 1000;

/** The date of birth, if it is known. */
export function birthdate(values: OpenRecord): {birthdate?: string} {
  const day = birthDate(values);
  return day ? {birthdate: day} : {};
}

/** The same with the age in whole years. */
export function birthDateAndAge(values: OpenRecord, now = currentTime()): {birthdate?: string; age?: number} {
  const born = birthdate(values);
  const age = calculateAge(born.birthdate, now);
  return age === undefined ? born : {...born, age};
}

/** The days of a journey as texts, and how many they are, both ends included. */
export function journeyPeriod({start_date, end_date}: OpenRecord): OpenRecord {
  const start = toDate(start_date);
  const end = toDate(end_date);
  if (!start || !end) return {};
  const midnight = (date: Date) => Date.UTC(date.getFullYear(), date.getMonth(), date.getDate());
  return {
    start_date: dateText(start),
    end_date: dateText(end),
    duration: (midnight(end) - midnight(start)) / DAY + 1,
  };
}
