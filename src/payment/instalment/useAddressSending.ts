import {type RefObject, useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {goBack} from '@/core/navigation/navigate';
import {EDIT_ADDRESS_SEND} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {ModalWarnPaymentHandle} from '@/dialogs/modals/payment/ModalWarnPayment';
import {showSlipFailure} from '../channel/showSlipFailure';
import {addressBody, type Recipient} from './recipientForm';
import {
  alreadyPaidNotice,
  type PaidBy,
  recordInstalmentPayment,
  restoreInstalmentSending,
  useReturnToContract,
} from './recordInstalmentPayment';

/** The payment of the last instalment, after which the user confirms the delivery address. */
export interface LastPayment {
  /** Data of a payment by slip that still has to be recorded. */
  formdata?: FormData;
  from?: PaidBy;
}

interface AddressSendingOptions {
  quo_num: string;
  index: number;
  /** A ref, as the payment can also arrive by QR code while the slip is being sent. */
  payment: RefObject<LastPayment>;
  getAnswers(): Recipient;
  closeModal(): void;
}

/** Returns the functions of the address dialog. `confirm` first records a payment by slip, then sends the address. */
export function useAddressSending(
  {openFlashMessage, showAlreadyDone}: ScreenProps,
  {quo_num, index, payment, getAnswers, closeModal}: AddressSendingOptions,
) {
  const [sending] = useState(() => restoreInstalmentSending(quo_num, index));
  const openContract = useReturnToContract();
  const refusalDialog = useRef<ModalWarnPaymentHandle>(null);
  const request = useRequest();

  const send = async () => {
    const {formdata, from} = payment.current;
    if (from === 'slip' && formdata) {
      const response = await recordInstalmentPayment(sending, formdata, {quo_num, index});
      const isStillBySlip = payment.current.from === from;
      if (!response.success && isStillBySlip) return response;
    }
    return POST(EDIT_ADDRESS_SEND, addressBody(quo_num, getAnswers()));
  };
  const finish = () => {
    if (payment.current.from) return openContract();
    closeModal();
    openFlashMessage({type: 'success', header: 'บันทึกที่อยู่จัดส่งเรียบร้อยแล้ว'});
    goBack();
  };
  const showFailure = (message: string) => {
    const isSlipRefused = payment.current.from === 'slip' && !sending.isSent && !sending.isUncertain;
    if (!isSlipRefused) return showSlipFailure(message, refusalDialog);
    // Closes the dialog, so that the user can attach another slip on the screen behind it. The dialog keeps the
    // address.
    closeModal();
    if (sending.isOnServer) showAlreadyDone(alreadyPaidNotice(openContract, 'สลิปและที่อยู่ที่ส่ง'));
    else return showSlipFailure(message, refusalDialog);
  };
  const {isBusy, run: confirm} = useBusy(() => request(send, finish, {showFailure}));

  /** Closes the dialog without sending the address. If the instalment is already paid, returns to the contract. */
  const {run: leave} = useBusy(async () => {
    closeModal();
    if (payment.current.from === 'qrcode' || sending.isSent) await openContract();
  });

  return {isBusy, confirm, leave, refusalDialog};
}
