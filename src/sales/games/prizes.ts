import type {RewardItem} from '@/core/records/reward';

const priceOf = ({price}: RewardItem) => Number(price) || 0;

/** What can be won, the most valuable first. */
export const prizesOf = (rewards: readonly RewardItem[]): RewardItem[] =>
  rewards.filter(({type}) => type !== 'empty').sort((one, other) => priceOf(other) - priceOf(one));

/** One prize of each name, in the first one's place with the last one's picture. */
export const oncePerName = (prizes: readonly RewardItem[]): RewardItem[] => [
  ...new Map(prizes.map((prize) => [prize.r_name, prize])).values(),
];
