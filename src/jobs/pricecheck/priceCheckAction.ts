import {isSet} from '@/core/forms/given';
import {dateText, toDate} from '@/core/lib/dates/dates';
import type {PriceCheckRequest} from '@/core/records/priceCheck';

/** What can be done with a request: its answer is there to be read, or the insurers can be chased, once a day. */
export function priceCheckAction({status, datekey, todayClick}: PriceCheckRequest, now: Date) {
  if (status === 'active-code' || status === 'reject') return 'view';
  if (status !== 'wait' || isSet(todayClick)) return undefined;
  const sent = toDate(datekey);
  return sent && dateText(sent) === dateText(now) ? undefined : 'chase';
}
