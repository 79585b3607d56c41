import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {getFailureMessage, isResponseLost} from '@/core/net/request';
import {currentPlayer, type Player} from './player';
import {ARRIVAL_LIMIT, createSending, finishPlay, isPlayRunning, runInTurn} from './storePlay';
import {type UnsettledPlay, unsettledPlays} from './unsettledPlays';

function showMessage(player: Player, type: 'success' | 'warn', header: string, desc: string) {
  if (player.isSignedIn()) openFlashMessage({type, header, desc});
}

/**
 * Finishes a play that the user has abandoned. If its point wasn't spent, only deletes the play from the device.
 * Returns the name of the prize if the server has recorded it.
 */
async function settlePlay(player: Player, play: UnsettledPlay): Promise<string | undefined> {
  const {quo_num, spin_count, won} = play;
  const isPointSpent = (await player.fetchPlayCount(quo_num)) >= spin_count;
  if (!isPointSpent) {
    await unsettledPlays.forget(player, play);
    return undefined;
  }
  const failure = await finishPlay(player, play, createSending(play.triedAt));
  if (!failure) return won?.r_name;
  if (!isResponseLost(failure))
    showMessage(player, 'warn', `ยังบันทึกของรางวัล "${won?.r_name}" ไม่สำเร็จ`, getFailureMessage(failure));
  return undefined;
}

/**
 * Whether a request for the play may still reach the server. Uses the absolute difference, as `triedAt` can be in the
 * future if the clock was set back.
 */
const isPending = ({triedAt}: UnsettledPlay) => Math.abs(Date.now() - triedAt) < ARRIVAL_LIMIT;

let timer: ReturnType<typeof setTimeout> | undefined;
function settleLater() {
  clearTimeout(timer);
  timer = setTimeout(settlePlays, ARRIVAL_LIMIT);
}

async function settleAll() {
  const player = currentPlayer();
  const prizes: string[] = [];
  for (const play of await unsettledPlays.read(player)) {
    if (isPlayRunning(play)) continue;
    if (isPending(play)) {
      settleLater();
      continue;
    }
    // Ignores errors, as the play stays stored for the next attempt.
    const prize = await settlePlay(player, play).catch(() => undefined);
    if (prize) prizes.push(`"${prize}"`);
  }
  if (prizes.length) showMessage(player, 'success', `คุณได้รับ ${prizes.join(', ')}`, 'บันทึกของรางวัลจากการเล่นครั้งก่อนแล้ว');
}

/** Finishes the plays that the user has abandoned, and shows a message with the prizes that were recorded. */
export const settlePlays = () => runInTurn(settleAll).catch(() => {});
