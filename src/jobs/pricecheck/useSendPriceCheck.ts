import {useRef} from 'react';
import {toList} from '@/core/forms/given';
import {type FormPart, partsToFormData} from '@/core/lib/files';
import {GET_CHECK_PRICE, GET_OREDER_NUM} from '@/core/net/endpoints';
import {GET, getFailureMessage, UPLOADOtherAPI} from '@/core/net/request';
import {newSending, type Sending, sendOnce} from '@/core/net/sendOnce';
import type {ValueMap} from '@/core/types/form';
import {isRecord, type ResponseEnvelope} from '@/core/types/records';
import {isRequestAccepted} from './requestParts';

/** How a kind of request goes to the web site, and in which list it stands from then on. */
export interface RequestScript {
  script: string;
  parts: (answers: ValueMap, order_num: string) => FormPart[];
  /** Only the status "success" tells that the script has taken it. */
  needsStatus: boolean;
  list: 'code_tran' | 'code_new';
}

interface SentRequest {
  content: string;
  order_num: string;
  sending: Sending;
}

/**
 * Sends a request under a number of its own. When the answer is lost it may have arrived: sent again unchanged, it keeps
 * its number, by which it is looked for first.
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
      // Without a status nobody can tell what the script has done.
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
