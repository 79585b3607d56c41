import type {RewardItem} from '@/core/records/reward';

/** What can be won, the most valuable first. */
export const prizesOf = (rewards: readonly RewardItem[]): RewardItem[] =>
  rewards.filter(({type}) => type !== 'empty').sort((one, other) => Number(other.price) - Number(one.price));

/** One prize of each name, in the first one's place with the last one's picture. */
export const oncePerName = (prizes: readonly RewardItem[]): RewardItem[] => [
  ...new Map(prizes.map((prize) => [prize.r_name, prize])).values(),
];
