import {
  GET_HISTORY_REWARD,
  GET_QUO_USE,
  GET_SPIN_COUNT,
  GET_TOTAL_POINT,
  type Path,
  SAVE_HISTORY_REWARD,
  SAVE_OR_UPDATE_POINT,
} from '@/core/net/endpoints';
import {api, GET, POST} from '@/core/net/request';
import type {RewardHistoryItem, SpentPoint} from '@/core/records/reward';
import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope} from '@/core/types/records';

/** An answer with which no game can be played. */
export const unusable = {success: false, message: 'UNKNOWN_ERROR'};

/** The result of a success. Anything else is thrown, as a failed request is. */
export const taken = async <T>(asked: Promise<ResponseEnvelope<T>>): Promise<NonNullable<T>> => {
  const answer = await asked;
  if (!answer.success) throw answer;
  if (answer.result === undefined || answer.result === null) throw unusable;
  return answer.result;
};

/** A count that isn't known is not 0. */
const countOf = (value: unknown): number => {
  const count = typeof value === 'string' && value ? Number(value) : value;
  if (typeof count !== 'number' || !Number.isInteger(count)) throw unusable;
  return count;
};

/** Who plays, and their side of the server: it stays theirs when another user signs in meanwhile. */
export function currentPlayer() {
  const {cuscode, returnToken: token} = sessionStore;
  const ask = <T>(path: Path<T>) => taken(GET(path, api, token));
  return {
    cuscode,
    isSignedIn: () => token === sessionStore.returnToken,
    /** The points that are left. */
    points: async () => countOf((await ask(GET_TOTAL_POINT)).total_point),
    /** The quotation whose points are spent next. */
    quotation: async () => (await ask(GET_QUO_USE)).quo_num,
    /** How often was played with the points of a quotation. */
    plays: async (quo_num: string) => countOf((await ask(GET_SPIN_COUNT(quo_num))).spinCount),
    /** How often the history has a prize from its quotation. */
    prizes: async ({quo_num, r_name}: RewardHistoryItem) => {
      const history = await GET(GET_HISTORY_REWARD, api, token);
      if (!history.success) throw history;
      // Who hasn't won yet may have none.
      const rewards = history.result?.rewards ?? [];
      return rewards.filter((won) => won.quo_num === quo_num && won.r_name === r_name).length;
    },
    spend: (spin: SpentPoint) => POST(SAVE_OR_UPDATE_POINT, spin, api, token),
    record: (won: RewardHistoryItem) => POST(SAVE_HISTORY_REWARD, won, api, token),
  };
}

export type Player = ReturnType<typeof currentPlayer>;
