import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {getFailureMessage, isResponseLost} from '@/core/net/request';
import {endPlay, inTurn, isRunning, LATEST, triedAt} from './keepPlay';
import {type OpenPlay, openPlays} from './openPlays';
import {currentPlayer, type Player} from './player';

const tell = (player: Player, type: 'success' | 'warn', header: string, desc: string) =>
  player.isSignedIn() && openFlashMessage({type, header, desc});

/** Ends a play that was left open. Gives the prize that it has brought, if any. */
async function settle(player: Player, play: OpenPlay): Promise<string | undefined> {
  const {quo_num, spin_count, won} = play;
  if ((await player.plays(quo_num)) < spin_count) {
    await openPlays.forget(player, play);
    return undefined;
  }
  const failure = await endPlay(player, play, triedAt(play.triedAt));
  if (!failure) return won?.r_name;
  if (!isResponseLost(failure))
    tell(player, 'warn', `ยังบันทึกของรางวัล "${won?.r_name}" ไม่สำเร็จ`, getFailureMessage(failure));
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
      // A clock that was moved keeps nobody waiting.
      if (Math.abs(Date.now() - play.triedAt) < LATEST) {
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
