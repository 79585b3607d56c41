/**
 * An entry in the prize list of a game. If its `r_priority` is 10, every tenth play wins it, unless the play wins an
 * earlier entry. All other plays win the entry whose `r_priority` is the number 0.
 */
export interface RewardPriority {
  r_priority: number | string;
}

/** Returns the index of the entry that the next play wins, or -1 for none. `used` is the number of earlier plays. */
export function winIndex(rewards: readonly RewardPriority[], used: number): number {
  const play = used + 1;
  if (__DEV__) console.log(used, play);
  const won = rewards.findIndex(({r_priority}) => Number(r_priority) > 0 && play % Number(r_priority) === 0);
  return won >= 0 ? won : rewards.findIndex(({r_priority}) => r_priority === 0);
}
