import type {RewardHistoryItem} from '@/core/records/reward';

/** How far a prize that was won is on its way. */
export function parcelStatusLabel({status_work, shipping_status}: RewardHistoryItem) {
  if (status_work === 'reject') return 'un-active';
  return shipping_status === 'sending' ? 'sending' : 'waiting';
}
