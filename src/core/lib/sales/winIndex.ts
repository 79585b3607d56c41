/**
 * An entry in the prize list of a game. Every `r_priority`-th play wins it, unless the play also wins an entry further
 * up in the list. An entry with the number 0 is won by the plays that win none of the others.
 */
export interface RewardPriority {
  r_priority: number | string;
}

/** Returns the index in `rewards` of the entry that the next play wins, after `used` earlier plays; -1 for none. */
export function winIndex(rewards: readonly RewardPriority[], used: number): number {
  const play = used + 1;
  if (__DEV__) console.log(used, play);
  const won = rewards.findIndex(({r_priority}) => Number(r_priority) > 0 && play % Number(r_priority) === 0);
  return won >= 0 ? won : rewards.findIndex(({r_priority}) => r_priority === 0);
}
