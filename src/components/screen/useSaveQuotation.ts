import {useRef} from 'react';
import {listOf} from '@/core/forms/given';
import {GET_WAIT_ALL, type Path} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {useSendOnce} from './useSendOnce';

interface NewQuotation {
  save: Path<{quo_num: string}>;
  body: OpenRecord;
  /** Line and phone number by which the waiting list may have it. */
  flow: string;
  tel: string;
  /** Whether it is the one that the server holds under a number. */
  isHeldAs: (quo_num: string) => Promise<boolean>;
}

/** The number under which the server holds a quotation, as far as it stands in the waiting list. */
async function findQuotation({flow, tel, isHeldAs}: NewQuotation) {
  const {result} = await GET(GET_WAIT_ALL);
  for (const row of listOf(result))
    if (row.flow === flow && row.tel === tel && (await isHeldAs(row.quo_num))) return row.quo_num;
  return '';
}

/**
 * Saves a quotation that the server numbers. Who comes again with the same one, because an answer was lost or to look at
 * it once more, goes on with the saved one.
 */
export function useSaveQuotation() {
  const sendOnce = useSendOnce();
  /** The number of the last one. */
  const saved = useRef('');

  return async (quotation: NewQuotation): Promise<ResponseEnvelope<{quo_num: string}>> => {
    const {save, body} = quotation;
    let quo_num = '';
    const upload = async () => {
      const answer = await POST(save, body);
      if (answer.success) quo_num = answer.result.quo_num;
      return answer;
    };
    const hasArrived = async () => {
      quo_num = await findQuotation(quotation);
      return quo_num !== '';
    };
    const answer = await sendOnce(body, upload, hasArrived);
    if (quo_num) saved.current = quo_num;
    return {...answer, result: {quo_num: saved.current}};
  };
}
