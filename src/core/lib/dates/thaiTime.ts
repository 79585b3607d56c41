import {dateText, toDate} from './dates';

/**
 * Formats a date and time with the year in the Buddhist era: "20/06/66 14:05". Returns text that isn't a date
 * unchanged, and an empty string for a missing value.
 */
export function thaiTime(value: unknown): string {
  const date = toDate(value);
  return date ? dateText(date, 'DD/MM/BB HH:mm') : String(value ?? '');
}
