import {winIndex} from '@/core/lib/sales/winIndex';
import {getFailureMessage} from '@/core/net/request';
import type {RewardItem} from '@/core/records/reward';
import {inTurn, keepPlay} from './keepPlay';
import {type Player, unusable} from './player';

/** What stands between a play and its result. */
export interface Hitch {
  /** Nobody knows whether the point is spent ("point"), or the prize isn't known to be recorded ("prize"). */
  at: 'point' | 'prize';
  reward: RewardItem;
  /** Why, in the server's words. */
  message: string;
}

interface Game {
  /** Whole and in the server's order: the entry that a play wins depends on it. */
  rewards: readonly RewardItem[];
  /** The quotation whose points are spent; by default the server names one. */
  quo_num?: string;
}

interface Table {
  /** Hears of the points that are left. */
  onPoints(left: number): void;
  /** Asks the user whether to try the same again. */
  onHitch(hitch: Hitch): Promise<boolean>;
}

/** How a play has ended. */
export type Ending = {end: 'noPoints'} | {end: 'left'} | {end: 'won'; reward: RewardItem; index: number};

/** Begins the next play. What it wins depends on how often was played with the points of its quotation. */
async function begin({rewards, quo_num: given}: Game, player: Player) {
  const quo_num = given || (await player.quotation());
  if (!quo_num) throw unusable;
  const spins = await player.plays(quo_num);
  const index = winIndex(rewards, spins);
  const reward = rewards[index];
  if (!reward) throw unusable;
  const {id_reward} = reward;
  const owner = {quo_num, id_cus: player.cuscode ?? undefined};
  const won =
    reward.type === 'empty'
      ? undefined
      : {...reward, ...owner, id_reward, shipping_status: 'waiting', status_work: 'active'};
  return {index, reward, ...(await keepPlay(player, {quo_num, spin_count: spins + 1, won}))};
}

/**
 * Plays once: spends a point and records what it wins. The server has both before anything is shown. Fails, as a request
 * does, when the point isn't spent.
 */
export async function play(game: Game, player: Player, {onPoints, onHitch}: Table): Promise<Ending> {
  const points = await player.points();
  if (points <= 0) {
    onPoints(0);
    return {end: 'noPoints'};
  }
  const {index, reward, spend, end, leave} = await inTurn(() => begin(game, player));
  onPoints(points - 1);

  /** Tries until the server has it, or the user leaves it at that. */
  const insist = async (at: Hitch['at'], send: typeof spend) => {
    for (;;) {
      const failure = await send();
      if (!failure) return true;
      if (!(await onHitch({at, reward, message: getFailureMessage(failure)}))) return false;
    }
  };
  try {
    const isOver = (await insist('point', spend)) && (await insist('prize', end));
    return isOver ? {end: 'won', reward, index} : {end: 'left'};
  } finally {
    leave();
  }
}
