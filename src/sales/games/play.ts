import {winIndex} from '@/core/lib/sales/winIndex';
import {getFailureMessage} from '@/core/net/request';
import type {RewardHistoryItem, RewardItem, SpentPoint} from '@/core/records/reward';
import {type Player, unusableResponse} from './player';
import {runInTurn, storePlay} from './storePlay';

/** A failed step of a play, which the user can repeat. */
export interface StepFailure {
  /** The failed step: spending the point, or recording the prize. The request may still have reached the server. */
  step: 'point' | 'prize';
  reward: RewardItem;
  /** Reason for the failure, as shown to the user. */
  message: string;
}

interface Game {
  /** The complete prize list in the server's order. Another order could change what a play wins. */
  rewards: readonly RewardItem[];
  /** The quotation whose points are spent. If not set, the server selects one. */
  quo_num?: string;
}

interface PlayHandlers {
  /** Called with the user's remaining number of points. */
  onPoints(pointsLeft: number): void;
  /** Asks the user whether to try again. */
  confirmRetry(failure: StepFailure): boolean | Promise<boolean>;
}

/**
 * How a play has ended: "noPoints" if the user had no points, "abandoned" if a step failed and the user didn't try
 * again, or "finished" with the won entry of the prize list and its index.
 */
export type PlayOutcome = {end: 'noPoints'} | {end: 'abandoned'} | {end: 'finished'; reward: RewardItem; index: number};

/** Begins the next play. What the user wins depends on the number of earlier plays for the same quotation. */
async function beginPlay({rewards, quo_num: given}: Game, player: Player) {
  const quo_num = given || (await player.fetchQuotation());
  if (!quo_num) throw unusableResponse;
  const playCount = await player.fetchPlayCount(quo_num);
  const index = winIndex(rewards, playCount);
  const reward = rewards[index];
  if (!reward) throw unusableResponse;

  const prize: RewardHistoryItem & Pick<SpentPoint, 'id_cus'> = {
    ...reward,
    quo_num,
    id_cus: player.cuscode ?? undefined,
    shipping_status: 'waiting',
    status_work: 'active',
  };
  const won = reward.type === 'empty' ? undefined : prize;
  const steps = await storePlay(player, {quo_num, spin_count: playCount + 1, won});
  return {index, reward, ...steps};
}

/**
 * Plays once: spends a point, then records the prize. If a step fails, asks the user whether to try again.
 * Throws if the play can't begin, or if the server refuses to spend the point.
 */
export async function play(game: Game, player: Player, {onPoints, confirmRetry}: PlayHandlers): Promise<PlayOutcome> {
  const points = await player.fetchPoints();
  if (points <= 0) {
    onPoints(0);
    return {end: 'noPoints'};
  }

  const {index, reward, spendPoint, finish, leave} = await runInTurn(() => beginPlay(game, player));
  onPoints(points - 1);

  /** Repeats a step until it succeeds or the user gives up. Returns whether it has succeeded. */
  const completeStep = async (step: StepFailure['step'], sendStep: typeof spendPoint) => {
    for (let failure = await sendStep(); failure; failure = await sendStep()) {
      const triesAgain = await confirmRetry({step, reward, message: getFailureMessage(failure)});
      if (!triesAgain) return false;
    }
    return true;
  };
  try {
    const isFinished = (await completeStep('point', spendPoint)) && (await completeStep('prize', finish));
    return isFinished ? {end: 'finished', reward, index} : {end: 'abandoned'};
  } finally {
    leave();
  }
}
