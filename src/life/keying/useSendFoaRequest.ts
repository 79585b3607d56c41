/*
 * Sends the current form answers as a FOA request through the shared request hook, then takes one
 * of two paths. On success the form is marked as sent, a message is shown and the screen closes;
 * on failure a handler offers to contact the staff.
 */
import {openSalesContact} from '@/components/buttons/ButtonLine';
import {createFailureHandler} from '@/components/screen/createFailureHandler';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {goBack} from '@/core/navigation/navigate';
import {SAVE_PLAN_LIFE_FOA} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {useWaitForFocus} from '@/kit/base/useInView';
import {foaRequestBody} from './foaRequestBody';

/** Returns a function that sends the request for an offer, and closes the screen if the server has accepted it. */
export function useSendFoaRequest(props: ScreenProps, form: FormScreen) {
  const {openLoading, closeLoading, openFlashMessage} = props;
  const request = useRequest(props);
  const waitForFocus = useWaitForFocus();

  const contactStaff = async () => {
    openLoading();
    await openSalesContact();
    closeLoading();
  };
  // A failed answer does not prove that the request was lost, so the text asks the user to check
  // with the staff before sending again.
  const showFailure = createFailureHandler(props, {
    text: 'เจ้าหน้าที่คูฟอาจได้รับคำขอแล้ว\nกรุณาสอบถามก่อนส่งซ้ำ',
    destinationLabel: 'ติดต่อเจ้าหน้าที่',
    openDestination: contactStaff,
  });

  const closeScreen = async () => {
    form.markSent();
    openFlashMessage({type: 'success', header: 'บันทึกข้อมูลเรียบร้อยแล้ว'});
    await delay(200);
    // Goes back only if waitForFocus resolves to a truthy value; otherwise the screen is left as
    // it is.
    if (await waitForFocus()) goBack();
  };
  return () => request(() => POST(SAVE_PLAN_LIFE_FOA, foaRequestBody(form.getLatest())), closeScreen, {showFailure});
}
