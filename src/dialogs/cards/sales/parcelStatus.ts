import type {RewardHistoryItem} from '@/core/records/reward';

/** Returns the delivery status of a prize. */
export function getParcelStatusCode({status_work, shipping_status}: RewardHistoryItem) {
  if (status_work === 'reject') return 'un-active';
  return shipping_status === 'sending' ? 'sending' : 'waiting';
}
