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
import {unwrapResponse} from '@/core/net/response';
import type {RewardHistoryItem, SpentPoint} from '@/core/records/reward';
import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope} from '@/core/types/records';

/** Thrown if a game can't continue, for example because a response is incomplete. */
export const unusableResponse = {success: false, message: 'UNKNOWN_ERROR'};

/** Like `unwrapResponse`, but also throws if a successful response has no result. */
export async function requireNonNullResult<T>(request: Promise<ResponseEnvelope<T>>): Promise<NonNullable<T>> {
  const result = await unwrapResponse(request);
  if (result === undefined || result === null) throw unusableResponse;
  return result;
}

/** Parses a whole number, which the server may send as a string. Throws if it is missing or invalid. */
function parseCount(value: unknown): number {
  const count = typeof value === 'string' && value ? Number(value) : value;
  if (typeof count !== 'number' || !Number.isInteger(count)) throw unusableResponse;
  return count;
}

/** Returns functions that send a game's requests for the signed-in user, even if another user signs in later. */
export function currentPlayer() {
  const {cuscode, returnToken: token} = sessionStore;
  const fetchResult = <T>(path: Path<T>) => requireNonNullResult(GET(path, api, token));
  return {
    cuscode,
    isSignedIn: () => token === sessionStore.returnToken,
    /** Returns the number of points that the user can still spend. */
    fetchPoints: async () => parseCount((await fetchResult(GET_TOTAL_POINT)).total_point),
    /** Returns the quotation whose points are spent next. */
    fetchQuotation: async () => (await fetchResult(GET_QUO_USE)).quo_num,
    /** Returns how many plays have been made with the points of a quotation. */
    fetchPlayCount: async (quo_num: string) => parseCount((await fetchResult(GET_SPIN_COUNT(quo_num))).spinCount),
    /** Returns how often the given prize has been recorded for its quotation. */
    async fetchPrizeCount({quo_num, r_name}: RewardHistoryItem) {
      // `fetchResult` would throw for a user without prizes, who may have no history.
      const history = await unwrapResponse(GET(GET_HISTORY_REWARD, api, token));
      const rewards = history?.rewards ?? [];
      return rewards.filter((reward) => reward.quo_num === quo_num && reward.r_name === r_name).length;
    },
    spendPoint: (point: SpentPoint) => POST(SAVE_OR_UPDATE_POINT, point, api, token),
    recordPrize: (prize: RewardHistoryItem) => POST(SAVE_HISTORY_REWARD, prize, api, token),
  };
}

export type Player = ReturnType<typeof currentPlayer>;
