import {isResponseLost} from '@/core/net/request';
import {type Sending, sendOnce} from '@/core/net/sendOnce';
import type {SpentPoint} from '@/core/records/reward';
import type {ResponseEnvelope} from '@/core/types/records';
import {type BegunPlay, isAlike, isSamePlay, type OpenPlay, openPlays} from './openPlays';
import {type Player, unusable} from './player';

/** How long a request without an answer may still arrive. */
export const LATEST = 60_000;

let last: Promise<unknown> = Promise.resolve();
/**
 * One after the other in the whole app. Plays and like prizes are only known by their number: nothing may come between a
 * look at the server and what follows from it.
 */
export function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const done = last.then(work);
  last = done.catch(() => {});
  return done;
}

/** The plays that go on at the moment. Nobody else ends them. */
const running = new Set<BegunPlay>();
export const isRunning = (play: BegunPlay) => [...running].some((each) => isSamePlay(each, play));

/** How sending something has gone that was tried then, or never. */
export const triedAt = (missedAt?: number): Sending => ({isUncertain: !!missedAt, isSent: false, missedAt});

type Answer = ResponseEnvelope<unknown>;

/** Sends something for a play, once. Gives the failure, if any. */
async function send(
  player: Player,
  play: OpenPlay,
  past: Sending,
  upload: () => Promise<Answer>,
  isThere: () => Promise<boolean>,
): Promise<Answer | undefined> {
  const touch = () => openPlays.touch(player, play).catch(() => {});
  const noted = async () => {
    await touch();
    return upload().finally(touch);
  };
  // A server that refuses to tell may have it.
  const asked = () =>
    isThere().catch((failure) => {
      throw isResponseLost(failure) ? failure : unusable;
    });
  const answer = await sendOnce(past, noted, asked, {arrivalLimitMs: LATEST}).catch((failure) => failure);
  return answer.success ? undefined : answer;
}

/** If a play can't be forgotten now, the server tells later that it can. */
const forget: typeof openPlays.forget = (...play) => openPlays.forget(...play).catch(() => {});

/** Spends the point of a play. Gives the failure as long as nobody knows whether it is spent; a refusal is thrown. */
async function spendPoint(player: Player, play: OpenPlay, past: Sending) {
  const {quo_num, spin_count, won} = play;
  const owner = {quo_num, id_cus: player.cuscode ?? undefined};
  const spin: SpentPoint = {flow: 'update', status_win: won ? 1 : 0, spin_count, ...owner};
  const isSpent = async () => (await player.plays(quo_num)) >= spin_count;
  const failure = await send(player, play, past, () => player.spend(spin), isSpent);
  if (!failure || isResponseLost(failure)) return failure;
  await forget(player, play);
  throw failure;
}

/** Ends a play whose point is spent: the history gets its prize, unless it has it. Gives the failure, if any. */
export async function endPlay(player: Player, play: OpenPlay, past: Sending) {
  const {won} = play;
  if (won) {
    // Like prizes may have been recorded since the play was kept.
    const {before} = (await openPlays.read(player)).find((each) => isSamePlay(each, play)) ?? play;
    const hasPrize = async () => (await player.prizes(won)) > before;
    const failure = await send(player, play, past, () => player.record(won), hasPrize);
    if (failure) return failure;
  }
  await forget(player, play, {isRecorded: true});
  return undefined;
}

/** Keeps a play that is about to begin. Fails when it can't be kept, or when the history can't be read. */
export async function keepPlay(player: Player, begun: BegunPlay) {
  // In another screen.
  if (isRunning(begun)) throw unusable;
  const plays = await openPlays.read(player);
  const prizes = begun.won ? await player.prizes(begun.won) : 0;
  const {before} = plays.find((each) => isAlike(each, begun)) ?? {before: prizes};
  // Who has left it may have sent its point.
  const left = plays.find((each) => isSamePlay(each, begun));
  const play = {...begun, before, triedAt: left?.triedAt ?? Date.now()};
  await openPlays.keep(player, play).catch(() => {
    throw {success: false, message: 'บันทึกข้อมูลลงเครื่องไม่ได้ กรุณาตรวจสอบพื้นที่ว่างของเครื่อง'};
  });
  running.add(play);
  const [point, prize] = [triedAt(left?.triedAt), triedAt()];
  return {
    spend: () => inTurn(() => spendPoint(player, play, point)),
    end: () => inTurn(() => endPlay(player, play, prize)),
    leave: () => running.delete(play),
  };
}
