import {addDays, is2day, toDate} from '@/core/lib/dates/dates';
import type {ChaseEntry} from '@/core/records/followup';

/**
 * The day from which a policy can be chased again; nothing when that is possible now. The log begins with the latest
 * chase, which gives the staff two days to answer.
 */
export function nextChaseDay([latest]: readonly ChaseEntry[], now: Date): Date | undefined {
  if (!latest || latest.status === 'active' || is2day(latest.date_click, now)) return undefined;
  return addDays(toDate(latest.date_click) ?? now, 2);
}
