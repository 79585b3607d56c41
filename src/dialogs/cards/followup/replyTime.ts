import {dateText, toDate} from '@/core/lib/dates/dates';

/** When something was asked or answered, as the follow-up cards write it; nothing for an empty value. */
export function replyTime(value: unknown): string {
  const date = toDate(value);
  return date ? dateText(date, 'DD/MM/BB HH:mm') : String(value ?? '');
}
