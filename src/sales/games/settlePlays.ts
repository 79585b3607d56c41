import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {isUnanswered, messageOf} from '@/core/net/request';
import type {Sending} from '@/core/net/sendOnce';
import {isSame, type OpenPlay, openPlays, type PlayNumber} from './openPlays';
import {currentPlayer, type Player, unusable} from './player';
import {LATEST, mayArrive, notSent, sendLate} from './sendLate';

/** The plays that go on at the moment. Nobody else ends them. */
const running = new Set<OpenPlay>();
const isRunning = (play: PlayNumber) => [...running].some((each) => isSame(each, play));

let last: Promise<unknown> = Promise.resolve();
/**
 * One after the other in the whole app. Prizes of one name are only told apart by their number: nothing may come between
 * a look at the history and what follows from it.
 */
function inTurn<T>(work: () => Promise<T>): Promise<T> {
  const done = last.then(work);
  last = done.catch(() => {});
  return done;
}

/** Records the prize of a play whose point is spent, unless the history has it. */
async function record(player: Player, play: OpenPlay, past: Sending) {
  const {before} = await openPlays.keep(player, play);
  const hasPrize = async () => (await player.prizes(play.won)) > before;
  const answer = await sendLate(past, () => player.record(play.won), hasPrize);
  if (!answer.success) await openPlays.keep(player, play);
  // If it can't be forgotten now, the history tells later that it can.
  else await openPlays.forget(player, play, {isRecorded: true}).catch(() => {});
  return answer;
}

/** Keeps a play that is about to begin. Fails when it can't be kept, or when the history can't be read. */
export async function keepPlay(player: Player, begun: Pick<OpenPlay, 'quo_num' | 'spin_count' | 'won'>) {
  const play = await inTurn(async () => {
    // In another screen.
    if (isRunning(begun)) throw unusable;
    const before = await player.prizes(begun.won);
    const kept = await openPlays.keep(player, {...begun, before, triedAt: 0}).catch(() => {
      throw {success: false, message: 'บันทึกข้อมูลลงเครื่องไม่ได้ กรุณาตรวจสอบพื้นที่ว่างของเครื่อง'};
    });
    running.add(kept);
    return kept;
  });
  const past = notSent();
  return {
    record: () => inTurn(() => record(player, play, past)),
    /** The answer to its point is lost. */
    note: () => inTurn(() => openPlays.keep(player, play)),
    /** Its point wasn't spent. */
    forget: () => inTurn(() => openPlays.forget(player, play, {isRecorded: false})),
    leave: () => running.delete(play),
  };
}

const tell = (player: Player, type: 'success' | 'warn', header: string, desc: string) =>
  player.isSignedIn() && openFlashMessage({type, header, desc});

/** Ends a play that was left open. Gives the prize that it has brought, if any. */
async function settle(player: Player, play: OpenPlay): Promise<string | undefined> {
  const {quo_num, spin_count, triedAt, won} = play;
  if ((await player.plays(quo_num)) < spin_count) {
    await openPlays.forget(player, play, {isRecorded: false});
    return undefined;
  }
  const answer = await record(player, play, {isUncertain: true, isSent: false, missedAt: triedAt});
  if (answer.success) return won.r_name;
  if (!isUnanswered(answer)) tell(player, 'warn', `ยังบันทึก "${won.r_name}" ไม่สำเร็จ`, messageOf(answer));
  return undefined;
}

let again: ReturnType<typeof setTimeout> | undefined;

/**
 * Ends the plays that the user has left open, and names their prizes. Those of which something may still arrive are
 * looked at a minute later.
 */
export const settlePlays = () =>
  inTurn(async () => {
    const player = currentPlayer();
    const prizes: string[] = [];
    for (const play of await openPlays.read(player)) {
      if (isRunning(play)) continue;
      if (mayArrive(play.triedAt)) {
        clearTimeout(again);
        again = setTimeout(settlePlays, LATEST);
        continue;
      }
      // As long as nobody can tell, the play stays open.
      const prize = await settle(player, play).catch(() => undefined);
      if (prize) prizes.push(`"${prize}"`);
    }
    if (prizes.length) tell(player, 'success', `คุณได้รับ ${prizes.join(', ')}`, 'บันทึกของรางวัลจากการเล่นครั้งก่อนแล้ว');
  }).catch(() => {});
