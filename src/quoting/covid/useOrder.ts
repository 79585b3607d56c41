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
import type {CovidOrder} from '@/core/records/covid';
import {clearSubmittedJobAnswers, forgetSubmission, getOrCreateBegunJob} from '@/core/session/begunJob';
import {useWaitForFocus} from '@/kit/base/useInView';
import {COVID} from './covidForm';

/** Resolves to whether the server lists the sale among the ordered policies. */
async function fetchIsOrdered(quo_num: string) {
  const {success, result} = await GET(GET_FOLLOW_COVID_ALL);
  return success && toList(result).some((policy) => policy.quo_num === quo_num);
}

/** Tells the user that the policy has been ordered, but its cover note still has to be created. */
const showMissingCoverNote = ({showAlreadyDone}: ScreenProps, reason: string) =>
  showAlreadyDone({
    title: 'สั่งซื้อกรมธรรม์แล้ว แต่ยังไม่ได้หนังสือคุ้มครอง',
    text: `${reason}\nกด "สั่งซื้อกรมธรรม์" อีกครั้งเพื่อออกหนังสือคุ้มครอง ระบบจะไม่สั่งซื้อซ้ำ`,
    destinationLabel: 'ติดตามงาน',
    // Opened on top of this screen, so that the back button returns here and the user can request the cover note again.
    openDestination: () => openOver('FollowScene', {flow: COVID}),
  });

/** Tells the user that the policy had already been ordered by somebody else or from another device. */
const showOrderedElsewhere = ({showAlreadyDone}: ScreenProps) =>
  showAlreadyDone({
    title: 'รายการนี้สั่งซื้อกรมธรรม์แล้ว',
    text: 'ระบบไม่ได้บันทึกข้อมูลและเอกสารที่ส่งครั้งนี้\nหากลูกค้าโอนเงินซ้ำ กรุณาติดต่อเจ้าหน้าที่คูฟ',
    destinationLabel: 'ติดตามงาน',
    openDestination: openTracking,
  });

const openTracking = () => dispatch('FollowScene', {flow: COVID}, true);

/**
 * Returns a function that orders the policy: it uploads the application with its images, then has the server create the
 * cover note. An order that the server has accepted isn't uploaded again, unless the staff have returned it.
 * @param checkBeforeUpload called before the upload. If it returns a message, the user sees it and nothing is uploaded
 */
export function useOrder(props: ScreenProps, checkBeforeUpload: () => string | undefined) {
  const {openFlashMessage} = props;
  const request = useRequest(props);
  const waitForFocus = useWaitForFocus();
  const [isOrdered, setOrdered] = useState(false);

  const {run: order} = useBusy(async (body: CovidOrder) => {
    if (isOrdered) return;
    const {quo_num} = body;
    const {submission} = getOrCreateBegunJob(quo_num);

    const upload = async () => {
      const message = checkBeforeUpload();
      return message ? {success: false, message, result: {}} : UPLOAD(SAVE_COVID_PAYMENT, objToformData(body));
    };
    const send = async () => {
      const response = await sendOnce(submission, upload, () => fetchIsOrdered(quo_num), {isShared: true});
      return response.success ? POST(GEN_COVID_COVER, {quo_num}) : response;
    };
    const showFailure = (message: string) => {
      if (submission.isSent) showMissingCoverNote(props, message);
      else if (submission.isOnServer) showOrderedElsewhere(props);
      else openFlashMessage({type: 'warn', header: message});
    };
    const isDone = await request(send, () => setOrdered(true), {
      loadingText: 'กำลังทำรายการ',
      onAccepted: () => clearSubmittedJobAnswers(quo_num),
      showFailure,
    });
    if (!isDone) return;

    openFlashMessage({type: 'success', header: 'ซื้อประกันสำเร็จ'});
    forgetSubmission(quo_num);
    await delay(800);
    if (await waitForFocus()) openTracking();
  });
  return {order, isOrdered};
}
