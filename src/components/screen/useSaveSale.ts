import {useRef} from 'react';
import {delay} from '@/core/clock';
import {listOf} from '@/core/forms/given';
import {GET_WAIT_ALL, type Path} from '@/core/net/endpoints';
import {GET, isAnswerLost, POST} from '@/core/net/request';
import {notSent, type Sending, sendOnce} from '@/core/net/sendOnce';
import type {SavedQuotation, WaitItem} from '@/core/records/quotation';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';

/** No sale waits longer to learn what else is on the waiting list. */
const PATIENCE = 2000;

async function waiting() {
  const {success, result} = await GET(GET_WAIT_ALL);
  return success ? listOf(result) : undefined;
}

/** What waits before a sale is saved, if the server tells it soon. Who has no connection sends nothing. */
const waitingBefore = () =>
  Promise.race([waiting(), delay(PATIENCE).then(() => undefined)]).catch((failure) =>
    isAnswerLost(failure) && !failure.httpStatus ? Promise.reject(failure) : undefined,
  );

/** Whether an entry of the waiting list has the customer and the insurers that were sent. */
function isOf(body: OpenRecord, {name, plans}: WaitItem) {
  const insurers = JSON.stringify(body.plans ?? body.company);
  const offered = listOf(plans);
  return (
    (name ?? '').includes((body.name ?? '').trim()) &&
    offered.length === (body.plans?.length ?? 1) &&
    offered.every(({company}) => company && insurers.includes(company))
  );
}

/**
 * Saves a quotation or a purchase, which the server puts on the waiting list under a new number. After a lost answer it is
 * the only entry that wasn't there before. Where that isn't sure, the user is told to look there. `useSaveQuotation` is for
 * lines whose saved record can be compared with what was sent.
 */
export function useSaveSale() {
  /** The one that was sent without an answer. */
  const last = useRef<Sending & {content: string; before?: WaitItem[]}>(null);

  return async (path: Path<SavedQuotation>, body: OpenRecord): Promise<ResponseEnvelope<SavedQuotation>> => {
    const content = JSON.stringify([path, body]);
    if (last.current?.content !== content) last.current = {...notSent(), content, before: await waitingBefore()};
    const past = last.current;
    let quo_num = '';
    let added: WaitItem[] | undefined;
    const upload = async () => {
      const answer = await POST(path, body);
      if (answer.success) quo_num = answer.result.quo_num;
      return answer;
    };
    const hasArrived = async () => {
      added = undefined;
      const known = past.before?.map((item) => item.quo_num);
      added = known && (await waiting())?.filter((item) => !known.includes(item.quo_num));
      if (added?.length === 1 && isOf(body, added[0])) quo_num = added[0].quo_num;
      return quo_num !== '';
    };
    const answer = await sendOnce(past, upload, hasArrived).catch((failure) => failure);
    if (!isAnswerLost(answer)) last.current = null;
    else if (added?.length !== 0) return {...answer, message: 'รายการอาจถูกบันทึกแล้ว\nกรุณาดูที่หน้า รอแจ้งงาน ก่อนทำซ้ำ'};
    return {...answer, result: {quo_num}};
  };
}
