import {addDays, is2day, toDate} from '@/core/lib/dates/dates';
import type {ChaseEntry} from '@/core/records/followup';

/**
 * Returns the day from which a policy can be chased again, or `undefined` if it can be chased now. The log starts with
 * the latest chase, after which the staff have two days to respond.
 */
export function nextChaseDay([latest]: readonly ChaseEntry[], now: Date): Date | undefined {
  if (!latest || latest.status === 'active' || is2day(latest.date_click, now)) return undefined;
  return addDays(toDate(latest.date_click) ?? now, 2);
}
