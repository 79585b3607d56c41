import {isResponseLost} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import {type Sending, sendOnce} from '@/core/net/sendOnce';
import type {ResponseEnvelope} from '@/core/types/records';
import {type Player, unusableResponse} from './player';
import {
  type BegunPlay,
  hasSameQuotationAndPrize,
  isSamePlay,
  type UnsettledPlay,
  unsettledPlays,
} from './unsettledPlays';

/** Milliseconds for which a request without a response may still reach the server. */
export const ARRIVAL_LIMIT = 60_000;

let lastTask: Promise<unknown> = Promise.resolve();
/**
 * Runs tasks one after the other. They use the number of plays or prizes on the server to check whether an upload has
 * arrived, and another task could change these numbers.
 */
export function runInTurn<T>(task: () => Promise<T>): Promise<T> {
  const result = lastTask.then(task);
  lastTask = result.catch(() => {});
  return result;
}

/** Plays that are in progress. Only the screen that started such a play may finish it. */
const runningPlays = new Set<BegunPlay>();
export const isPlayRunning = (play: BegunPlay) => [...runningPlays].some((running) => isSamePlay(running, play));

/**
 * Returns the initial state of a request that spends a play's point or records its prize. `triedAt` is the time of an
 * earlier attempt, if any.
 */
export const createSending = (triedAt?: number): Sending => ({
  isUncertain: Boolean(triedAt),
  isSent: false,
  missedAt: triedAt,
});

interface PlayRequest {
  sending: Sending;
  upload: () => Promise<ResponseEnvelope<unknown>>;
  /** Asks the server whether an upload has arrived. */
  hasArrived: () => Promise<boolean>;
}

/**
 * Sends the request that spends a play's point or records its prize, unless an earlier attempt has arrived. Returns the
 * failure, if any.
 */
async function sendForPlay(player: Player, play: UnsettledPlay, {sending, upload, hasArrived}: PlayRequest) {
  const recordTry = () => unsettledPlays.touch(player, play).catch(() => {});
  const uploadAndRecord = async () => {
    await recordTry();
    return upload().finally(recordTry);
  };
  const query = () =>
    hasArrived().catch((failure) => {
      // If the server refuses the query, throws `unusableResponse`, which counts as a lost response. `sendOnce` would
      // treat a refusal as "not arrived", and might spend the point or record the prize twice.
      throw isResponseLost(failure) ? failure : unusableResponse;
    });
  const response = await catchFailure(sendOnce(sending, uploadAndRecord, query, {arrivalLimitMs: ARRIVAL_LIMIT}));
  return response.success ? undefined : response;
}

/** Removes a stored play. If that fails, `settlePlays` removes it later. */
const forgetPlay: typeof unsettledPlays.forget = (...play) => unsettledPlays.forget(...play).catch(() => {});

/**
 * Spends the point of a play. Returns the failure if it isn't certain whether the point was spent. Throws if the server
 * refused to spend it.
 */
async function spendPoint(player: Player, play: UnsettledPlay, sending: Sending) {
  const {quo_num, spin_count, won} = play;
  const failure = await sendForPlay(player, play, {
    sending,
    upload: () =>
      player.spendPoint({
        flow: 'update',
        status_win: won ? 1 : 0,
        spin_count,
        quo_num,
        id_cus: player.cuscode ?? undefined,
      }),
    hasArrived: async () => (await player.fetchPlayCount(quo_num)) >= spin_count,
  });
  if (!failure || isResponseLost(failure)) return failure;
  await forgetPlay(player, play);
  throw failure;
}

/**
 * Finishes a play whose point is spent: records its prize, if any, and removes the stored play. Returns the failure, if
 * any.
 */
export async function finishPlay(player: Player, play: UnsettledPlay, sending: Sending) {
  const {won} = play;
  if (won) {
    // Reads `before` again, as it increases when another play's prize of the same name is recorded.
    const {before} = (await unsettledPlays.read(player)).find((stored) => isSamePlay(stored, play)) ?? play;
    const failure = await sendForPlay(player, play, {
      sending,
      upload: () => player.recordPrize(won),
      hasArrived: async () => (await player.fetchPrizeCount(won)) > before,
    });
    if (failure) return failure;
  }
  await forgetPlay(player, play, {isRecorded: true});
  return undefined;
}

/**
 * Stores a play before it begins, so that `settlePlays` can finish it if the user abandons it. Returns functions for
 * the play's steps. Throws if the play can't begin, for example because another screen is still running it.
 */
export async function storePlay(player: Player, begun: BegunPlay) {
  if (isPlayRunning(begun)) throw unusableResponse;

  const stored = await unsettledPlays.read(player);
  const prizeCount = begun.won ? await player.fetchPrizeCount(begun.won) : 0;
  const playWithSamePrize = stored.find((play) => hasSameQuotationAndPrize(play, begun));
  // The time of an earlier attempt that the user abandoned. The play's point may already have been spent.
  const earlierTriedAt = stored.find((play) => isSamePlay(play, begun))?.triedAt;
  const play: UnsettledPlay = {
    ...begun,
    before: playWithSamePrize ? playWithSamePrize.before : prizeCount,
    triedAt: earlierTriedAt ?? Date.now(),
  };
  await unsettledPlays.save(player, play).catch(() => {
    throw {success: false, message: 'บันทึกข้อมูลลงเครื่องไม่ได้ กรุณาตรวจสอบพื้นที่ว่างของเครื่อง'};
  });

  runningPlays.add(play);
  const pointSending = createSending(earlierTriedAt);
  const prizeSending = createSending();
  return {
    spendPoint: () => runInTurn(() => spendPoint(player, play, pointSending)),
    finish: () => runInTurn(() => finishPlay(player, play, prizeSending)),
    /** Marks the play as no longer running, so that `settlePlays` finishes it if necessary. */
    leave: () => runningPlays.delete(play),
  };
}
