/*
 * Confirms an application in two steps, submission and then opening the payment, which run one
 * after the other under a single `useBusy`. Both use the `request` of `useSigning`, and its `sign`
 * and `load` cover paper signing and a record without complete signatures.
 */
import {useRef} from 'react';
import {useBusy} from '@/components/screen/useBusy';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {isSet} from '@/core/forms/given';
import {getLifeInformation} from '@/core/lib/life/lifeInformation';
import {lifeHeaders, nextLifeStep} from '@/core/lib/life/lifeSale';
import {route} from '@/core/navigation/navigate';
import {SAVE_SIGN_APPLICANT} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {sessionStore} from '@/core/session/sessionStore';
import {showSuccess, type useSigning} from './useSigning';

interface ConfirmationOptions extends ReturnType<typeof useSigning> {
  quo_num: string;
  /** Whether the customer signs the printed document. */
  isOnPaper: boolean;
}

/**
 * Returns a function that submits a signed application and opens its payment. Once the application has been submitted,
 * further calls only open the payment.
 */
export function useConfirmApplication({quo_num, isOnPaper, signing, record, form, request, sign}: ConfirmationOptions) {
  // A ref, because the same call reads the new value right after the submission, without waiting
  // for a render.
  const isSubmitted = useRef(false);

  const submit = async () => {
    // On paper there is no drawn signature, so an empty one is sent. `sign` also sends the place
    // of signing, which the submission below doesn't contain.
    if (isOnPaper) await sign('beneficiary', '');
    return request(
      () => POST(SAVE_SIGN_APPLICANT, {quo_num}),
      () => {
        form.markSent();
        showSuccess('ส่งข้อมูลสำเร็จ');
      },
    );
  };

  const openPayment = () => {
    const next = nextLifeStep('LifeSignScene', {}, sessionStore);
    return request(
      () => getLifeInformation(quo_num),
      (item) => route(next, {item, flow: 'LIFE', header: lifeHeaders[next], backTo: 'Home'}),
    );
  };

  return useBusy(async () => {
    // Paper signing skips this check. Otherwise an absent record or an unset `is_sign` stops here,
    // and the reload fetches the current status.
    if (!isSet(record?.is_sign) && !isOnPaper) {
      openFlashMessage({type: 'warn', header: 'ลายมือชื่อยังไม่ครบ กรุณาตรวจสอบอีกครั้ง'});
      return signing.load();
    }
    // If the submission succeeds but loading the payment fails, the flag stays set, and the next
    // press goes straight to `openPayment`.
    if (!isSubmitted.current) isSubmitted.current = await submit();
    if (isSubmitted.current) await openPayment();
  }).run;
}
