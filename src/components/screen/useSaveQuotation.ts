import {useRef} from 'react';
import {toList} from '@/core/forms/given';
import {GET_WAIT_ALL, type Path} from '@/core/net/endpoints';
import {GET, POST} from '@/core/net/request';
import {toFailureIfIncomplete} from '@/core/net/response';
import {catchRefusal} from '@/core/net/sendOnce';
import type {ResponseEnvelope} from '@/core/types/records';
import {useSendOnce} from './useSendOnce';

interface Numbered {
  quo_num: string;
}

interface NewQuotation<Saved, Body extends object> {
  savePath: Path<Numbered, Body>;
  body: NoInfer<Body>;
  /** Line of business (`flow`) and phone number (`tel`) by which the quotation can be found in the waiting list. */
  flow: string;
  tel: string;
  /** Returns the endpoint for the details of a saved quotation. */
  detailPath: (quo_num: string) => Path<Saved>;
  /** Whether a saved quotation is the one that was sent. */
  isSameQuotation: (saved: Saved) => boolean;
}

/**
 * Whether the server has a quotation at this endpoint that passes `isSameQuotation`. Rejects if the response is lost.
 */
const isOnServer = <Saved extends Numbered>(
  path: Path<Saved>,
  isSameQuotation: (saved: Saved) => boolean = () => true,
) =>
  catchRefusal(async () => {
    const {success, result} = await GET(path);
    return success && Boolean(result?.quo_num) && isSameQuotation(result);
  });

/** Returns the row of the saved quotation in the waiting list, or `undefined` if there is none. */
async function findQuotation<Saved extends Numbered>({
  flow,
  tel,
  detailPath,
  isSameQuotation,
}: NewQuotation<Saved, object>) {
  const {result} = await GET(GET_WAIT_ALL);
  for (const row of toList(result))
    if (row.flow === flow && row.tel === tel && (await isOnServer(detailPath(row.quo_num), isSameQuotation)))
      return row;
  return undefined;
}

/**
 * Returns a function that saves a quotation, to which the server assigns a number. If the user saves an unchanged
 * quotation again, for instance after a lost response, the function returns the existing number instead of creating a
 * duplicate.
 */
export function useSaveQuotation() {
  const sendOnce = useSendOnce();
  /** Number of the quotation that was saved last. */
  const savedNumber = useRef('');

  return async <Saved extends Numbered, Body extends object>(
    quotation: NewQuotation<Saved, Body>,
  ): Promise<ResponseEnvelope<Numbered>> => {
    const {savePath, body, detailPath} = quotation;
    const upload = async () => {
      const response = await POST(savePath, body);
      // Treats a response without a number as a failure, as the quotation can't be opened without it.
      return toFailureIfIncomplete(response, Boolean(response.result?.quo_num));
    };
    const response = await sendOnce(body, upload, () => findQuotation(quotation), {
      isStillOnServer: () => isOnServer(detailPath(savedNumber.current)),
    });
    if (response.success && response.result) savedNumber.current = response.result.quo_num;
    return {...response, result: {quo_num: savedNumber.current}};
  };
}
