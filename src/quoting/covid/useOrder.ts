import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {toList} from '@/core/forms/given';
import {objToformData} from '@/core/lib/files';
import {dispatch, openOver} from '@/core/navigation/navigate';
import {GEN_COVID_COVER, GET_FOLLOW_COVID_ALL, SAVE_COVID_PAYMENT} from '@/core/net/endpoints';
import {GET, POST, UPLOAD} from '@/core/net/request';
import {sendOnce} from '@/core/net/sendOnce';
import {forgetSubmission, getBegunJob, markJobSubmitted} from '@/core/session/begunJob';
import type {OpenRecord} from '@/core/types/records';
import {useWaitForFocus} from '@/kit/base/useInView';
import {COVID} from './covidForm';

/**
 * Orders the policy: uploads the application with its pictures, then has the cover note made. One run at a time; what
 * the server has taken is never sent again, unless the staff set it back. `whyNot` tells what speaks against an upload.
 */
export function useOrder(props: ScreenProps, whyNot: () => string | undefined) {
  const {openFlashMessage, showAlreadyDone} = props;
  const request = useRequest(props);
  const waitForFocus = useWaitForFocus();
  const [isOrdered, setOrdered] = useState(false);

  const {run: order} = useBusy(async (body: OpenRecord) => {
    if (isOrdered) return;
    const {quo_num} = body;
    const past = getBegunJob(quo_num).submission;
    const hasArrived = async () => {
      const {success, result} = await GET(GET_FOLLOW_COVID_ALL);
      return success && toList(result).some((policy) => policy.quo_num === quo_num);
    };
    const send = async () => {
      const upload = async () => {
        const message = whyNot();
        return message ? {success: false, message, result: {}} : UPLOAD(SAVE_COVID_PAYMENT, objToformData(body));
      };
      const answer = await sendOnce(past, upload, hasArrived, {isShared: true});
      if (!answer.success) return answer;
      return POST(GEN_COVID_COVER, {quo_num});
    };
    const follow = () => dispatch('FollowScene', {flow: COVID}, true);
    const tell = (header: string) => {
      if (past.isSent)
        return showAlreadyDone({
          title: 'สั่งซื้อกรมธรรม์แล้ว แต่ยังไม่ได้หนังสือคุ้มครอง',
          text: `${header}\nกด "สั่งซื้อกรมธรรม์" อีกครั้งเพื่อออกหนังสือคุ้มครอง ระบบจะไม่สั่งซื้อซ้ำ`,
          destinationLabel: 'ติดตามงาน',
          // The way back leads here again, where the cover note can still be made.
          openDestination: () => openOver('FollowScene', {flow: COVID}),
        });
      if (!past.isOnServer) return openFlashMessage({type: 'warn', header});
      showAlreadyDone({
        title: 'รายการนี้สั่งซื้อกรมธรรม์แล้ว',
        text: 'ระบบไม่ได้บันทึกข้อมูลและเอกสารที่ส่งครั้งนี้\nหากลูกค้าโอนเงินซ้ำ กรุณาติดต่อเจ้าหน้าที่คูฟ',
        destinationLabel: 'ติดตามงาน',
        openDestination: follow,
      });
    };
    const texts = {loadingText: 'กำลังทำรายการ', onAccepted: () => markJobSubmitted(quo_num), showFailure: tell};
    if (!(await request(send, () => setOrdered(true), texts))) return;
    openFlashMessage({type: 'success', header: 'ซื้อประกันสำเร็จ'});
    forgetSubmission(body.quo_num);
    await delay(800);
    if (await waitForFocus()) follow();
  });
  return {order, isOrdered};
}
