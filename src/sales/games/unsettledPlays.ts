import type {RewardHistoryItem, SpentPoint} from '@/core/records/reward';
import {keyValueStore} from '@/platform/keyValueStore';
import type {Player} from './player';

/** Which play it is with the points of which quotation, and what it brings. */
export interface BegunPlay extends Pick<SpentPoint, 'quo_num' | 'spin_count'> {
  /** What the history gets, if there is a prize. */
  won?: RewardHistoryItem;
}

/** A play from before its point is spent until the server is known to have all of it, or nothing. */
export interface UnsettledPlay extends BegunPlay {
  /** How many such prizes the history has besides those of open plays. */
  before: number;
  /** When something was last sent for it, or its answer given up, in milliseconds. */
  triedAt: number;
}

export const isSamePlay = (one: BegunPlay, other: BegunPlay) =>
  one.quo_num === other.quo_num && one.spin_count === other.spin_count;
/** Their prizes can't be told apart in the history. */
export const hasSamePrize = (one: BegunPlay, other: BegunPlay) =>
  one.quo_num === other.quo_num && one.won?.r_name === other.won?.r_name;

const getStorageKey = ({cuscode}: Player) => `${cuscode}-openPlays`;
const read = async (player: Player): Promise<UnsettledPlay[]> =>
  JSON.parse((await keyValueStore.read(getStorageKey(player))) ?? '[]');
const updatePlays = async (player: Player, next: (plays: UnsettledPlay[]) => UnsettledPlay[]) =>
  keyValueStore.write(getStorageKey(player), JSON.stringify(next(await read(player))));

/** Each user's open plays. They are on the device, so that they outlast the app. */
export const unsettledPlays = {
  read,
  save: (player: Player, play: UnsettledPlay) =>
    updatePlays(player, (plays) => [...plays.filter((each) => !isSamePlay(each, play)), play]),

  /** Something is sent for a play, or its answer given up. */
  touch: (player: Player, play: UnsettledPlay) =>
    updatePlays(player, (plays) =>
      plays.map((each) => (isSamePlay(each, play) ? {...each, triedAt: Date.now()} : each)),
    ),

  /** Forgets a play of which nothing is left to send. */
  forget: (player: Player, play: UnsettledPlay, {isRecorded = false} = {}) =>
    updatePlays(player, (plays) =>
      plays
        .filter((each) => !isSamePlay(each, play))
        .map((each) => (isRecorded && hasSamePrize(each, play) ? {...each, before: each.before + 1} : each)),
    ),
};
