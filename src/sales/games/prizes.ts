import type {RewardItem} from '@/core/records/reward';

const parsePrice = ({price}: RewardItem) => Number(price) || 0;

/** What can be won, the most valuable first. */
export const listPrizesByValue = (rewards: readonly RewardItem[]): RewardItem[] =>
  rewards.filter(({type}) => type !== 'empty').sort((one, other) => parsePrice(other) - parsePrice(one));

/** One prize of each name, in the first one's place with the last one's picture. */
export const uniqueByName = (prizes: readonly RewardItem[]): RewardItem[] => [
  ...new Map(prizes.map((prize) => [prize.r_name, prize])).values(),
];
