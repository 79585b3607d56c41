import {currentTime} from '@/core/clock';
import {birthDate, calculateAge} from '@/core/lib/dates/birthDate';
import {countDaysBetween, dateText, toDate} from '@/core/lib/dates/dates';
import type {PolicyFacts} from '@/core/records/policy';
import type {OpenRecord} from '@/core/types/records';

/** Returns the date of birth as `birthdate`, or an empty object if a part of the date is missing. */
export function birthdate(values: OpenRecord): Pick<PolicyFacts, 'birthdate'> {
  const day = birthDate(values);
  return day ? {birthdate: day} : {};
}

/** Returns the date of birth and the age in completed years, or an empty object if a part of the date is missing. */
export function birthDateAndAge(values: OpenRecord, now = currentTime()): Pick<PolicyFacts, 'birthdate' | 'age'> {
  const born = birthdate(values);
  const age = calculateAge(born.birthdate, now);
  return age === undefined ? born : {...born, age};
}

/**
 * Returns the first and the last day of a journey as strings, and the number of days including both. Returns an empty
 * object if one of the two days is missing or invalid.
 */
export function journeyPeriod({start_date, end_date}: {start_date?: unknown; end_date?: unknown}): OpenRecord {
  const start = toDate(start_date);
  const end = toDate(end_date);
  if (!start || !end) return {};
  return {start_date: dateText(start), end_date: dateText(end), duration: countDaysBetween(start, end) + 1};
}
