import {winIndex} from '@/core/lib/sales/winIndex';
import {
  GET_QUO_USE,
  GET_SPIN_COUNT,
  GET_TOTAL_POINT,
  SAVE_HISTORY_REWARD,
  SAVE_OR_UPDATE_POINT,
} from '@/core/net/endpoints';
import {GET, isUnanswered, messageOf, POST} from '@/core/net/request';
import type {RewardHistoryItem, RewardItem, SpinRecord} from '@/core/records/reward';
import type {ResponseEnvelope} from '@/core/types/records';

/** What stands between a play and its result. */
export interface Hitch {
  /**
   * The point may be spent or not ("point"); the prize wasn't recorded ("prize"); it may be recorded or not, and the
   * history of the prizes tells ("unknown").
   */
  at: 'point' | 'prize' | 'unknown';
  reward: RewardItem;
  /** Why, in the server's words. */
  message: string;
}

interface Game {
  /** Whole and in the server's order: the entry that a play wins depends on it. */
  rewards: readonly RewardItem[];
  /** The quotation whose points are spent; by default the server names one. */
  quo_num?: string;
  id_cus?: string;
}

interface Table {
  /** Hears of the points that are left. */
  onPoints(left: number): void;
  /** Asks the user whether to try the same again. */
  onHitch(hitch: Hitch): Promise<boolean>;
}

/** How a play has ended. */
export type Ending = {end: 'noPoints'} | {end: 'left'} | {end: 'won'; reward: RewardItem; index: number};

/** An answer with which no game can be played. */
const unusable = {success: false, message: 'UNKNOWN_ERROR'};

/** The result of a success. Anything else is thrown, as a failed request is. */
export const taken = async <T>(asked: Promise<ResponseEnvelope<T>>): Promise<NonNullable<T>> => {
  const answer = await asked;
  if (!answer.success) throw answer;
  if (answer.result === undefined || answer.result === null) throw unusable;
  return answer.result;
};

/** A count that isn't known is not 0. */
const countOf = (value: unknown): number => {
  const count = typeof value === 'string' && value ? Number(value) : value;
  if (typeof count !== 'number' || !Number.isInteger(count)) throw unusable;
  return count;
};

export const pointsLeft = async () => countOf((await taken(GET(GET_TOTAL_POINT))).total_point);

const spinsOf = async (quo_num: string) => countOf((await taken(GET(GET_SPIN_COUNT(quo_num)))).spinCount);

/**
 * Plays once: spends a point and records what it wins. The server has both before anything is shown. Fails, as a request
 * does, when the point isn't spent.
 */
export async function play({rewards, quo_num: given, id_cus}: Game, {onPoints, onHitch}: Table): Promise<Ending> {
  const points = await pointsLeft();
  if (points <= 0) {
    onPoints(0);
    return {end: 'noPoints'};
  }
  const quo_num = given || (await taken(GET(GET_QUO_USE))).quo_num;
  if (!quo_num) throw unusable;
  const spins = await spinsOf(quo_num);
  const index = winIndex(rewards, spins);
  const reward = rewards[index];
  if (!reward) throw unusable;
  const isPrize = reward.type !== 'empty';

  onPoints(points - 1);
  const spin: SpinRecord = {flow: 'update', status_win: isPrize ? 1 : 0, spin_count: spins + 1, quo_num, id_cus};
  const spend = () => POST(SAVE_OR_UPDATE_POINT, spin).catch((failure) => failure);
  // After a lost answer only the count of the plays tells; nothing when it can't be asked either.
  const look = () =>
    spinsOf(quo_num).then(
      (count) => count > spins,
      () => undefined,
    );
  let answer = await spend();
  if (!answer.success && !isUnanswered(answer)) throw answer;
  let isSpent = answer.success || (await look());
  while (!isSpent) {
    if (!(await onHitch({at: 'point', reward, message: messageOf(answer)}))) return {end: 'left'};
    // The lost request may have arrived late.
    isSpent = await look();
    if (isSpent !== false) continue;
    answer = await spend();
    isSpent = answer.success || (await look());
  }
  if (!isPrize) return {end: 'won', reward, index};

  const won: RewardHistoryItem = {
    ...reward,
    quo_num,
    id_cus,
    id_reward: reward.id_reward,
    shipping_status: 'waiting',
    status_work: 'active',
  };
  for (;;) {
    const saved = await POST(SAVE_HISTORY_REWARD, won).catch((failure) => failure);
    if (saved.success) return {end: 'won', reward, index};
    const at = isUnanswered(saved) ? 'unknown' : 'prize';
    const isAgain = await onHitch({at, reward, message: messageOf(saved)});
    // A prize that may be recorded isn't sent again.
    if (!isAgain || at === 'unknown') return {end: 'left'};
  }
}
