import {isSet} from '@/core/forms/given';
import {dateText, toDate} from '@/core/lib/dates/dates';
import type {PriceCheckRequest} from '@/core/records/priceCheck';

/**
 * Returns what the user can do with a price check: view the responses, or remind the insurers ("chase"). A reminder can
 * be sent once a day, but not on the day of the request.
 */
export function priceCheckActionType({status, datekey, todayClick}: PriceCheckRequest, now: Date) {
  if (status === 'active-code' || status === 'reject') return 'view';
  if (status !== 'wait' || isSet(todayClick)) return undefined;
  const sent = toDate(datekey);
  return sent && dateText(sent) === dateText(now) ? undefined : 'chase';
}
