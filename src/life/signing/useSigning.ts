import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useLoad} from '@/components/screen/useLoad';
import {usePaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {objToformData} from '@/core/lib/files';
import {GET_LIFE_APPLICANT, SIGN_APPLICANT, UPDATE_SIGN_METHOD} from '@/core/net/endpoints';
import {POST, UPLOAD} from '@/core/net/request';
import type {LifeSigningRecord, SignMethod} from '@/core/records/life';
import type {ResponseEnvelope} from '@/core/types/records';
import type {SignatureFile} from '@/dialogs/modals/signature/SignatureBox';
import {useJobForm} from '@/forms/fields/useJobForm';
import {parseSigningPlace, signaturePartName} from './signingRules';

export const showSuccess = (header: string) => openFlashMessage({type: 'success', header});

/** Returns the signing status of an application, and functions that send the signing method and the signatures. */
export function useSigning(props: ScreenProps, quo_num: string) {
  const form = useJobForm('signing', quo_num, () => ({location: ''}), {keepsFormatting: true});
  const signing = useLoad(() => POST(GET_LIFE_APPLICANT, {quo_num}), {
    onLoaded(record) {
      // Doesn't overwrite a place of signing that the user has already typed.
      if (!form.getLatest().location) form.set({location: parseSigningPlace(record)});
    },
  });
  const {result: record, load, change} = signing;
  /**
   * A number in the document's URL that changes with each signature on this device, to reload the document. Starts with
   * the current time, as the document may have been cached on an earlier visit.
   */
  const [version, setVersion] = useState(Date.now);
  const request = useRequest(props);

  usePaymentSocket(load, {
    onSignSuccess(event) {
      if (event?.quo_num !== quo_num) return;
      showSuccess('ดำเนินการออนไลน์เรียบร้อย');
      void load();
    },
  });

  /** Sends a signing method or signature, and reloads the signing status. Resolves to whether sending succeeded. */
  const sendChange = async (send: () => Promise<ResponseEnvelope<unknown>>, handleSuccess: () => void) => {
    const isSent = await request(send, () => {
      handleSuccess();
      return load();
    });
    // Reloads the status, as the server may have accepted the change although its response was lost.
    if (!isSent) void load();
    return isSent;
  };

  const {run: selectMethod} = useBusy((sign_method: SignMethod) =>
    sendChange(
      () => POST(UPDATE_SIGN_METHOD, {quo_num, sign_method}),
      () => change((before): LifeSigningRecord => ({...before, sign_method})),
    ),
  );

  const sign = async (signer: string, signature: SignatureFile | '') => {
    const {location} = form.getLatest();
    const isSigned = await sendChange(
      () => UPLOAD(SIGN_APPLICANT, objToformData({quo_num, location, [signaturePartName(signer)]: signature})),
      () => {
        form.markSavedAs({location});
        showSuccess('ลงลายมือชื่อสำเร็จ');
      },
    );
    if (isSigned) setVersion((before) => before + 1);
    return isSigned;
  };

  return {signing, record, form, version, request, selectMethod, sign};
}
