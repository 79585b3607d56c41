import type {RewardHistoryItem, SpentPoint} from '@/core/records/reward';
import {keyValueStore} from '@/platform/keyValueStore';
import type {Player} from './player';

/** Which play it is with the points of which quotation. */
export type PlayNumber = Pick<SpentPoint, 'quo_num' | 'spin_count'>;

/** A play that wins a prize, from before its point is spent until the history is known to have the prize. */
export interface OpenPlay extends PlayNumber {
  /** What the history gets. */
  won: RewardHistoryItem;
  /** How many such prizes the history has besides those of open plays. */
  before: number;
  /** When something was last sent for it, or given up, in milliseconds. */
  triedAt: number;
}

export const isSame = (one: PlayNumber, other: PlayNumber) =>
  one.quo_num === other.quo_num && one.spin_count === other.spin_count;
const isAlike = (one: OpenPlay, other: OpenPlay) =>
  one.quo_num === other.quo_num && one.won.r_name === other.won.r_name;

const keyOf = ({cuscode}: Player) => `${cuscode}-openPlays`;
const write = (player: Player, plays: readonly OpenPlay[]) => keyValueStore.write(keyOf(player), JSON.stringify(plays));

/** Each user's open plays. They are on the device, so that they outlast the app. */
export const openPlays = {
  read: async (player: Player): Promise<OpenPlay[]> => JSON.parse((await keyValueStore.read(keyOf(player))) ?? '[]'),

  /** Keeps a play, each time that something is sent for it or given up. Gives it with the count that holds now. */
  async keep(player: Player, play: OpenPlay): Promise<OpenPlay> {
    const plays = await openPlays.read(player);
    const {before} = plays.find((each) => isAlike(each, play)) ?? play;
    const kept = {...play, before, triedAt: Date.now()};
    await write(player, [...plays.filter((each) => !isSame(each, play)), kept]);
    return kept;
  },

  /** Forgets a play, whose prize the history has or never gets. */
  async forget(player: Player, play: OpenPlay, {isRecorded}: {isRecorded: boolean}) {
    const others = (await openPlays.read(player)).filter((each) => !isSame(each, play));
    const counted = others.map((each) => (isAlike(each, play) ? {...each, before: each.before + 1} : each));
    await write(player, isRecorded ? counted : others);
  },
};
