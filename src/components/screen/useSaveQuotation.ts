import {useRef} from 'react';
import {toList} from '@/core/forms/given';
import {GET_WAIT_ALL, type Path} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {isThere} from '@/core/net/sendOnce';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {useSendOnce} from './useSendOnce';

interface Numbered {
  quo_num: string;
}

interface NewQuotation<Held> {
  savePath: Path<Numbered>;
  body: OpenRecord;
  /** Line and phone number by which the waiting list may have it. */
  flow: string;
  tel: string;
  /** Where the server tells what it holds under a number. */
  detailPath: (quo_num: string) => Path<Held>;
  /** Whether that is this quotation. */
  isSameQuotation: (held: Held) => boolean;
}

/** Whether the server holds a quotation, or this one, under a number. Fails when nobody answers. */
const isOnServer = <Held extends Numbered>(path: Path<Held>, isSavedAs: (held: Held) => boolean = () => true) =>
  isThere(async () => {
    const {success, result} = await GET(path);
    return success && Boolean(result?.quo_num) && isSavedAs(result);
  });

/** The number under which the server holds a quotation, as far as it stands in the waiting list. */
async function findQuotation<Held extends Numbered>({flow, tel, detailPath, isSameQuotation}: NewQuotation<Held>) {
  const {result} = await GET(GET_WAIT_ALL);
  for (const row of toList(result))
    if (row.flow === flow && row.tel === tel && (await isOnServer(detailPath(row.quo_num), isSameQuotation)))
      return row.quo_num;
  return '';
}

/**
 * Saves a quotation that the server numbers. Who comes again with the same one, because an answer was lost or to look at
 * it once more, goes on with the saved one, unless it was deleted meanwhile.
 */
export function useSaveQuotation() {
  const sendOnce = useSendOnce();
  /** The number of the last one. */
  const savedNumber = useRef('');

  return async <Held extends Numbered>(quotation: NewQuotation<Held>): Promise<ResponseEnvelope<Numbered>> => {
    const {savePath, body, detailPath} = quotation;
    let quo_num = '';
    const upload = async () => {
      const answer = await POST(savePath, body);
      if (answer.success) quo_num = answer.result.quo_num;
      return answer;
    };
    const hasArrived = async () => {
      quo_num = await findQuotation(quotation);
      return quo_num !== '';
    };
    const answer = await sendOnce(body, upload, hasArrived, {
      isStillOnServer: () => isOnServer(detailPath(savedNumber.current)),
    });
    if (quo_num) savedNumber.current = quo_num;
    return {...answer, result: {quo_num: savedNumber.current}};
  };
}
