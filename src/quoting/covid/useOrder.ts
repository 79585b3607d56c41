import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {listOf} from '@/core/forms/given';
import {objToformData} from '@/core/lib/files';
import {dispatch} from '@/core/navigation/navigate';
import {GEN_COVID_COVER, GET_FOLLOW_COVID_ALL, SAVE_COVID_PAYMENT} from '@/core/net/endpoints';
import {GET, isUnanswered, POST, UPLOAD} from '@/core/net/request';
import {begunJob} from '@/core/session/begunJob';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {COVID} from './covidForm';

const stored: ResponseEnvelope = {success: true, result: {}, message: ''};

/**
 * Orders the policy: uploads the application with its pictures, then has the cover note made. One run at a time; what
 * the server has taken is never sent again.
 */
export function useOrder(props: ScreenProps) {
  const {openFlashMessage} = props;
  const request = useRequest(props);
  const [isOrdered, setOrdered] = useState(false);

  const hasArrived = async (quo_num: string) => {
    const answer = await GET(GET_FOLLOW_COVID_ALL);
    if (!answer.success) throw answer;
    return listOf(answer.result).some((policy) => policy.quo_num === quo_num);
  };

  const upload = async (body: OpenRecord): Promise<ResponseEnvelope> => {
    const {submission: past} = begunJob(body.quo_num);
    // As long as nobody can be asked, it isn't sent again.
    if (past.isSent || (past.isUncertain && (await hasArrived(body.quo_num)))) return stored;
    const answer = await UPLOAD(SAVE_COVID_PAYMENT, objToformData(body)).catch((failure) => failure);
    past.isUncertain = isUnanswered(answer);
    past.isSent = answer.success || (past.isUncertain && (await hasArrived(body.quo_num).catch(() => false)));
    return past.isSent ? stored : answer;
  };

  const {run: order} = useBusy(async (body: OpenRecord) => {
    if (isOrdered) return;
    const send = async () => {
      const answer = await upload(body);
      return answer.success ? POST(GEN_COVID_COVER, {quo_num: body.quo_num}) : answer;
    };
    if (!(await request(send, () => setOrdered(true), {loading: 'กำลังทำรายการ'}))) return;
    openFlashMessage({type: 'success', header: 'ซื้อประกันสำเร็จ'});
    await delay(800);
    dispatch('FollowScene', {flow: COVID}, true);
  });
  return {order, isOrdered};
}
