import {addDays, is2day, toDate} from '@/core/lib/dates/dates';
import type {ChaseEntry} from '@/core/records/followup';

/**
 * Returns the day from which the user can send another reminder, or `undefined` if they can send it now. They have to
 * wait two days, unless the last reminder has been closed.
 */
export function nextChaseDay([latest]: readonly ChaseEntry[], now: Date): Date | undefined {
  if (!latest || latest.status === 'active' || is2day(latest.date_click, now)) return undefined;
  return addDays(toDate(latest.date_click) ?? now, 2);
}
