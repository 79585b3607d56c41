import {winIndex} from '@/core/lib/sales/winIndex';
import {isUnanswered, messageOf} from '@/core/net/request';
import type {Sending} from '@/core/net/sendOnce';
import type {RewardItem, SpentPoint} from '@/core/records/reward';
import type {ResponseEnvelope} from '@/core/types/records';
import {type Player, unusable} from './player';
import {notSent, sendLate} from './sendLate';
import {keepPlay} from './settlePlays';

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

/** The entry that the next play wins, and which play that is with the points of its quotation. */
async function nextPlay({rewards, quo_num: given}: Game, player: Player) {
  const quo_num = given || (await player.quotation());
  if (!quo_num) throw unusable;
  const spins = await player.plays(quo_num);
  const index = winIndex(rewards, spins);
  const reward = rewards[index];
  if (!reward) throw unusable;
  return {quo_num, spin_count: spins + 1, index, reward};
}

/** Points whose answers are lost, by play. Who leaves such a play and begins anew goes on with it. */
const lostPoints = new Map<string, Sending>();

/** Spends the point of a play, once, however often it's tried. */
async function spendPoint(player: Player, spin: SpentPoint) {
  const {quo_num, spin_count} = spin;
  const name = `${quo_num} ${spin_count}`;
  const past = lostPoints.get(name) ?? notSent();
  const isSpent = async () => (await player.plays(quo_num)) >= spin_count;
  const answer = await sendLate(past, () => player.spend(spin), isSpent);
  if (isUnanswered(answer)) lostPoints.set(name, past);
  else lostPoints.delete(name);
  return answer;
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
  const {quo_num, spin_count, index, reward} = await nextPlay(game, player);
  const owner = {quo_num, id_cus: player.cuscode ?? undefined};
  const {id_reward} = reward;
  const won = {...reward, ...owner, id_reward, shipping_status: 'waiting', status_work: 'active'};
  const prize = reward.type === 'empty' ? undefined : await keepPlay(player, {quo_num, spin_count, won});
  onPoints(points - 1);

  const spend = async () => {
    const answer = await spendPoint(player, {flow: 'update', status_win: prize ? 1 : 0, spin_count, ...owner});
    if (isUnanswered(answer)) await prize?.note();
    else if (!answer.success) {
      await prize?.forget();
      throw answer;
    }
    return answer;
  };
  /** Tries until the server has it, or the user leaves it at that. */
  const insist = async (at: Hitch['at'], send: () => Promise<ResponseEnvelope<unknown>>) => {
    for (;;) {
      const answer = await send();
      if (answer.success) return true;
      if (!(await onHitch({at, reward, message: messageOf(answer)}))) return false;
    }
  };
  try {
    const isDone = (await insist('point', spend)) && (!prize || (await insist('prize', prize.record)));
    return isDone ? {end: 'won', reward, index} : {end: 'left'};
  } finally {
    prize?.leave();
  }
}
