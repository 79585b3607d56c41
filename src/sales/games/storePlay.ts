import {isResponseLost} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import {type Sending, sendOnce} from '@/core/net/sendOnce';
import type {ResponseEnvelope} from '@/core/types/records';
import {type Player, unusableResponse} from './player';
import {type BegunPlay, hasSamePrize, isSamePlay, type UnsettledPlay, unsettledPlays} from './unsettledPlays';

/** Milliseconds for which a request without a response may still reach the server. */
export const ARRIVAL_LIMIT = 60_000;

let lastTask: Promise<unknown> = Promise.resolve();
/**
 * Runs tasks one after the other, across the whole app. Tasks check the number of plays or prizes on the server to find
 * out whether an upload has arrived, so another task mustn't change these numbers at the same time.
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
      // If the server refuses the query, the point or prize may still have arrived. Reports the refusal as a lost
      // response, as `sendOnce` would otherwise upload the point or prize again.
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
    // Reads `before` again, as another prize of the same name may have increased it since the play began.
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
 * Stores a play before it begins, so that it can be finished later if the user abandons it. Returns functions that
 * spend its point, finish it, or leave it unfinished. Throws if another screen is still running the same play, if the
 * prize history can't be read, or if the play can't be stored.
 */
export async function storePlay(player: Player, begun: BegunPlay) {
  // Another screen is still running this play.
  if (isPlayRunning(begun)) throw unusableResponse;

  const stored = await unsettledPlays.read(player);
  const prizeCount = begun.won ? await player.fetchPrizeCount(begun.won) : 0;
  const playWithSamePrize = stored.find((play) => hasSamePrize(play, begun));
  // If the user abandoned the same play earlier, the request to spend its point may already have been sent.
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
    /** Leaves an unfinished play to `settlePlays`. */
    leave: () => runningPlays.delete(play),
  };
}
