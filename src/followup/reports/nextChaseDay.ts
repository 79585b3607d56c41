import {addDays, is2day, toDate} from '@/core/lib/dates/dates';
import type {ChaseEntry} from '@/core/records/followup';

/**
 * Returns the day from which another reminder to send a policy is possible, or `undefined` if it is possible now. The
 * log starts with the latest reminder, after which the staff have two days to respond.
 */
export function nextChaseDay([latest]: readonly ChaseEntry[], now: Date): Date | undefined {
  if (!latest || latest.status === 'active' || is2day(latest.date_click, now)) return undefined;
  return addDays(toDate(latest.date_click) ?? now, 2);
}
