import type {RewardItem} from '@/core/records/reward';

const parsePrice = ({price}: RewardItem) => Number(price) || 0;

/** Returns the prizes in `rewards`, the most valuable first. Omits entries that win nothing. */
export const listPrizesByValue = (rewards: readonly RewardItem[]): RewardItem[] =>
  rewards.filter(({type}) => type !== 'empty').sort((one, other) => parsePrice(other) - parsePrice(one));

/** Returns one prize for each name: the last one in the list. */
export const uniqueByName = (prizes: readonly RewardItem[]): RewardItem[] => [
  ...new Map(prizes.map((prize) => [prize.r_name, prize])).values(),
];
