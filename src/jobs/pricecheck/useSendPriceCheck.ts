import {useRef} from 'react';
import {toList} from '@/core/forms/given';
import {type FormPart, partsToFormData} from '@/core/lib/files';
import {GET_CHECK_PRICE, GET_OREDER_NUM} from '@/core/net/endpoints';
import {GET, getFailureMessage, UPLOADOtherAPI} from '@/core/net/request';
import {toFailureIfIncomplete} from '@/core/net/response';
import {newSending, type Sending, sendOnce} from '@/core/net/sendOnce';
import {isRecord, type ResponseEnvelope} from '@/core/types/records';
import type {RequestAnswers} from './requestAnswers';
import {isRequestAccepted} from './requestParts';

/**
 * Settings for sending a price check to the broker's website. `list` is the key of the list in which the main API
 * returns the price checks that have arrived.
 */
export interface RequestScript {
  script: string;
  parts: (answers: RequestAnswers, order_num: string) => FormPart[];
  /** Whether a response without a status is a failure. */
  needsStatus: boolean;
  list: 'code_tran' | 'code_new';
}

interface SentRequest {
  content: string;
  order_num: string;
  sending: Sending;
}

/** Whether the user is sending the same price check again, and the server may already have it. */
const canReuseNumber = (lastRequest: SentRequest | null, content: string): lastRequest is SentRequest =>
  lastRequest?.content === content && (lastRequest.sending.isUncertain || lastRequest.sending.isSent);

/** Fetches the order number for a new price check. A response without a number counts as a failure. */
async function fetchOrderNumber() {
  const response = await GET(GET_OREDER_NUM);
  return toFailureIfIncomplete(response, Boolean(response.result?.order_num));
}

async function uploadRequest({script, parts, needsStatus}: RequestScript, answers: RequestAnswers, order_num: string) {
  const response = await UPLOADOtherAPI<unknown>(script, partsToFormData(parts(answers, order_num)));
  // If an upload fails without a `status` in the response body, the price check may still have been saved.
  // `UNKNOWN_ERROR` makes `sendOnce` treat the response as lost.
  const message = isRecord(response) && response.status ? getFailureMessage(response) : 'UNKNOWN_ERROR';
  return {success: isRequestAccepted(response, needsStatus), result: {}, message};
}

/** Resolves to whether the server lists a price check. */
async function fetchHasArrived({list}: RequestScript, order_num: string) {
  const {result} = await GET(GET_CHECK_PRICE);
  return toList(result?.[list]).some(({order_run}) => order_run === order_num);
}

/**
 * Returns a function that sends a price check. If no response arrives and the user sends the same price check again,
 * the order number stays the same, so that the app can check whether the server already has it.
 */
export function useSendPriceCheck(request: RequestScript) {
  const lastRequest = useRef<SentRequest>(null);

  return async (answers: RequestAnswers): Promise<ResponseEnvelope<{order_num: string}>> => {
    const content = JSON.stringify(request.parts(answers, ''));
    if (!canReuseNumber(lastRequest.current, content)) {
      const response = await fetchOrderNumber();
      if (!response.success) return response;
      lastRequest.current = {content, order_num: response.result.order_num, sending: newSending()};
    }

    const {order_num, sending} = lastRequest.current;
    const response = await sendOnce(
      sending,
      () => uploadRequest(request, answers, order_num),
      () => fetchHasArrived(request, order_num),
    );
    return {success: response.success, result: {order_num}, message: getFailureMessage(response)};
  };
}
