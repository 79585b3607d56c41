import {dateText, toDate} from './dates';

/** When something happened, as cards write it: "20/06/66 14:05". Nothing for an empty value. */
export function thaiTime(value: unknown): string {
  const date = toDate(value);
  return date ? dateText(date, 'DD/MM/BB HH:mm') : String(value ?? '');
}
