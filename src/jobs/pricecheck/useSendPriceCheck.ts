import {useRef} from 'react';
import {toList} from '@/core/forms/given';
import {type FormPart, partsToFormData} from '@/core/lib/files';
import {GET_CHECK_PRICE, GET_OREDER_NUM} from '@/core/net/endpoints';
import {GET, getFailureMessage, UPLOADOtherAPI} from '@/core/net/request';
import {newSending, type Sending, sendOnce} from '@/core/net/sendOnce';
import type {ValueMap} from '@/core/types/form';
import {isRecord, type ResponseEnvelope} from '@/core/types/records';
import {isRequestAccepted} from './requestParts';

/** How a kind of price check is uploaded to the website, and which list contains it afterwards. */
export interface RequestScript {
  script: string;
  parts: (answers: ValueMap, order_num: string) => FormPart[];
  /** Whether only a response with the status "success" means that the script has accepted the request. */
  needsStatus: boolean;
  list: 'code_tran' | 'code_new';
}

interface SentRequest {
  content: string;
  order_num: string;
  sending: Sending;
}

/**
 * Returns a function that sends a price check under an order number of its own. If no response arrives, the price check
 * may still have been received. Sent again unchanged, it keeps its number, and the server's list is searched for that
 * number first.
 */
export function useSendPriceCheck({script, parts, needsStatus, list}: RequestScript) {
  const last = useRef<SentRequest>(null);

  return async (answers: ValueMap): Promise<ResponseEnvelope<{order_num: string}>> => {
    const content = JSON.stringify(parts(answers, ''));
    let sent = last.current;
    if (sent?.content !== content || !(sent.sending.isUncertain || sent.sending.isSent)) {
      const {success, result, message} = await GET(GET_OREDER_NUM);
      if (!success || !result?.order_num) return {success: false, result, message: success ? '' : message};
      sent = {content, order_num: result.order_num, sending: newSending()};
      last.current = sent;
    }
    const {order_num, sending} = sent;
    const upload = async () => {
      const answer = await UPLOADOtherAPI<unknown>(script, partsToFormData(parts(answers, order_num)));
      // Without a status it isn't known what the script has done.
      const message = isRecord(answer) && answer.status ? getFailureMessage(answer) : 'UNKNOWN_ERROR';
      return {success: isRequestAccepted(answer, needsStatus), result: {}, message};
    };
    const hasArrived = async () => {
      const {result} = await GET(GET_CHECK_PRICE);
      return toList(result?.[list]).some(({order_run}) => order_run === order_num);
    };
    const answer = await sendOnce(sending, upload, hasArrived);
    return {success: answer.success, result: {order_num}, message: getFailureMessage(answer)};
  };
}
