import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {delay} from '@/core/clock';
import {objToformData} from '@/core/lib/files';
import type {InstallmentToPay} from '@/core/records/installment';
import type {ValueMap} from '@/core/types/form';
import {PAID_BY_QR} from '@/dialogs/cards/instalment/instalmentRules';
import type {AddressConfirm} from './addressConfirmWrapper';
import {instalmentPaymentBody, isLastInstalment} from './attachRules';
import {
  alreadyPaidNotice,
  fetchInstalment,
  recordInstalmentPayment,
  restoreInstalmentSending,
  useReturnToContract,
} from './recordInstalmentPayment';
import {useQrPayment} from './useQrPayment';

/**
 * Records the payment of an instalment, once, and returns to the contract. After the last instalment, the delivery
 * address is confirmed first.
 */
export function useAttachPayment(
  props: ScreenProps & AddressConfirm,
  pay: InstallmentToPay,
  showSlipFailure: (message: string) => void,
) {
  const {openLoading, closeLoading, openModal, openFlashMessage, showAlreadyDone} = props;
  const {quo_num, index} = pay;
  const [sending] = useState(() => restoreInstalmentSending(quo_num, index));
  const request = useRequest(props);
  const openContract = useReturnToContract();

  const {paidAt, unmarkPaid, findSlipRefusal, ...byQr} = useQrPayment(props, pay, ({status}) => {
    // Another device may have recorded the payment.
    sending.isSent = status === 'success';
    void record();
  });

  const slipFormData = (slip: ValueMap) => objToformData(instalmentPaymentBody(pay, slip));
  const uploadSlip = async (slip: ValueMap) =>
    (await findSlipRefusal()) ?? recordInstalmentPayment(sending, slipFormData(slip), quo_num, index);
  const recordSlip = (slip: ValueMap) =>
    request(() => uploadSlip(slip), openContract, {
      loadingText: 'กำลังทำรายการ',
      showFailure(message) {
        // No slip is needed if the instalment was paid by QR code in the meantime.
        if (paidAt()) return;
        if (sending.isOnServer) showAlreadyDone(alreadyPaidNotice(openContract));
        else showSlipFailure(message);
      },
    });

  const uploadQrPayment = async () => {
    // The payment may have been recorded on another screen or device, so the server is asked first.
    sending.isUncertain = true;
    const form = objToformData(instalmentPaymentBody(pay, {bankValue: 'qrcode', date: paidAt()}));
    const response = await recordInstalmentPayment(sending, form, quo_num, index);
    if (response.success || sending.isUncertain) return response;
    // If the server refuses the record, the payment was for another instalment, unless the contract still says that
    // this one is paid.
    const row = await fetchInstalment(quo_num, index).catch(() => undefined);
    if (row && row.status !== PAID_BY_QR) unmarkPaid();
    return response;
  };
  const recordQrPayment = () =>
    request(uploadQrPayment, openContract, {
      loadingText: 'กำลังทำรายการ',
      showFailure: (message) => openFlashMessage({type: 'warn', header: message.split(';')[0]}),
    });

  const confirmAddress = async (slip?: ValueMap) => {
    openLoading();
    await delay();
    closeLoading();
    // The server records a QR payment of the last instalment by itself.
    if (slip && !paidAt()) openModal(slipFormData(slip), 'slip');
    else openModal(undefined, 'qrcode');
  };

  /** Records the payment that a slip proves, or without a slip the payment by QR code. */
  const {run: record} = useBusy(async (slip?: ValueMap) => {
    if (isLastInstalment(pay)) return confirmAddress(slip);
    if (slip && (await recordSlip(slip))) return;
    if (!slip || paidAt()) await recordQrPayment();
  });

  return {...byQr, record};
}
