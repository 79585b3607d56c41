import {isSet} from '@/core/forms/given';
import {objToformData} from '@/core/lib/files';
import {GET_CARD_INS, GET_DASHBOARD_SALE, GET_OVER_DATE, SAVE_CHANGE_RANK} from '@/core/net/endpoints';
import {joinResponses} from '@/core/net/joinResponses';
import {GET, UPLOAD} from '@/core/net/request';
import {type Sending, sendOnce} from '@/core/net/sendOnce';
import type {RankHolder, RankRequest} from '@/core/records/ranking';
import {sessionStore} from '@/core/session/sessionStore';
import type {ResponseEnvelope} from '@/core/types/records';
import {BY_CARD} from './rankRequest';

/**
 * Fetches which kinds of rank requests the user can send. Also fetches the user's sales if `knownHolder` doesn't
 * contain them.
 */
export async function fetchRankCheck(knownHolder: RankHolder = {}) {
  const [salesCheck, cardCheck, dashboard] = await Promise.all([
    GET(GET_OVER_DATE),
    GET(GET_CARD_INS),
    knownHolder.sale === undefined ? GET(GET_DASHBOARD_SALE) : undefined,
  ]);
  const {cuscode, rank_type} = sessionStore;
  const holder: RankHolder = {
    cuscode: knownHolder.cuscode || cuscode,
    rank_type: knownHolder.rank_type || rank_type,
    sale: dashboard ? dashboard.result?.members?.sale : knownHolder.sale,
  };
  const check = {
    isOver30: isSet(salesCheck.result?.isOver30),
    isWait: isSet(salesCheck.result?.isWait),
    isWaitCard: isSet(cardCheck.result?.isWait),
    isCardIns: isSet(cardCheck.result?.cardStatus),
    checkRank: isSet(cardCheck.result?.checkRank),
  };
  const responses: ResponseEnvelope<unknown>[] = [salesCheck];
  // Accepts a `cardCheck` that has a result, even if its `success` is `false`.
  if (!cardCheck.result) responses.push(cardCheck);
  if (dashboard) responses.push(dashboard);
  return joinResponses(responses, {holder, check}, Boolean(salesCheck.result && cardCheck.result));
}

/**
 * Sends a rank request. If no response arrives, asks the server whether a request is pending (`isWait`), so that it
 * isn't sent twice.
 */
export const sendRankRequest = (sending: Sending, request: RankRequest) =>
  sendOnce(
    sending,
    () => UPLOAD(SAVE_CHANGE_RANK, objToformData(request)),
    async () => {
      const {result} = await GET(request.type === BY_CARD ? GET_CARD_INS : GET_OVER_DATE);
      return isSet(result?.isWait);
    },
  );
