import type {RewardHistoryItem, SpentPoint} from '@/core/records/reward';
import {keyValueStore} from '@/platform/keyValueStore';
import type {Player} from './player';

/** A play with its prize, if it wins one. `quo_num` and `spin_count` together identify the play. */
export interface BegunPlay extends Pick<SpentPoint, 'quo_num' | 'spin_count'> {
  /** The record for the prize history, if the play wins a prize. */
  won?: RewardHistoryItem;
}

/** A play that may be incomplete on the server: its point may not have been spent, or its prize not recorded. */
export interface UnsettledPlay extends BegunPlay {
  /**
   * Number of prizes with the same name and quotation in the user's prize history, without those of unsettled plays. If
   * the history contains more, this play's prize is treated as recorded.
   */
  before: number;
  /** Timestamp at which the play began, or at which its latest upload started or ended. */
  triedAt: number;
}

export const isSamePlay = (one: BegunPlay, other: BegunPlay) =>
  one.quo_num === other.quo_num && one.spin_count === other.spin_count;
/** Whether two plays have the same quotation and prize. Such prizes look identical in the user's prize history. */
export const hasSameQuotationAndPrize = (one: BegunPlay, other: BegunPlay) =>
  one.quo_num === other.quo_num && one.won?.r_name === other.won?.r_name;

const getStorageKey = ({cuscode}: Player) => `${cuscode}-openPlays`;
const read = async (player: Player): Promise<UnsettledPlay[]> =>
  JSON.parse((await keyValueStore.read(getStorageKey(player))) ?? '[]');
const updatePlays = async (player: Player, next: (plays: UnsettledPlay[]) => UnsettledPlay[]) =>
  keyValueStore.write(getStorageKey(player), JSON.stringify(next(await read(player))));

/** Stores each user's unsettled plays on the device, so that they survive a restart. */
export const unsettledPlays = {
  read,
  save: (player: Player, play: UnsettledPlay) =>
    updatePlays(player, (plays) => [...plays.filter((each) => !isSamePlay(each, play)), play]),

  /** Updates `triedAt`. Called when an upload for the play starts and when it ends. */
  touch: (player: Player, play: UnsettledPlay) =>
    updatePlays(player, (plays) =>
      plays.map((each) => (isSamePlay(each, play) ? {...each, triedAt: Date.now()} : each)),
    ),

  /** Removes a play. If its prize was recorded (`isRecorded`), increases `before` in plays with the same prize. */
  forget: (player: Player, play: UnsettledPlay, {isRecorded = false} = {}) =>
    updatePlays(player, (plays) =>
      plays
        .filter((each) => !isSamePlay(each, play))
        .map((each) =>
          isRecorded && hasSameQuotationAndPrize(each, play) ? {...each, before: each.before + 1} : each,
        ),
    ),
};
