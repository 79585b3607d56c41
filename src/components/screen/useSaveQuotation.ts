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
  const saved = useRef('');

  return async (quotation: NewQuotation): Promise<ResponseEnvelope<{quo_num: string}>> => {
    const {save, body} = quotation;
    const upload = async () => {
      const answer = await POST(save, body);
      if (answer.success) saved.current = answer.result.quo_num;
      return answer;
    };
    const hasArrived = async () => {
      saved.current = await findQuotation(quotation);
      return saved.current !== '';
    };
    const answer = await sendOnce(body, upload, hasArrived);
    return {...answer, result: {quo_num: saved.current}};
  };
}
