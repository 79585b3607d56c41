import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {useRequest} from '@/components/screen/useRequest';
import {showWarnings} from '@/core/alert/dropDownHolder';
import {delay} from '@/core/clock';
import {objToformData} from '@/core/lib/files';
import type {InstallmentToPay} from '@/core/records/installment';
import {PAID_BY_QR} from '@/dialogs/cards/instalment/instalmentRules';
import type {AddressConfirm} from './addressConfirmWrapper';
import {instalmentPaymentBody, isLastInstalment, type TransferAnswers} from './attachRules';
import {getQrPayment} from './qrPayment';
import {
  alreadyPaidNotice,
  fetchInstalment,
  recordInstalmentPayment,
  restoreInstalmentSending,
  useReturnToContract,
} from './recordInstalmentPayment';
import {useQrPayment} from './useQrPayment';

/** The response if a slip wasn't sent. Its message is empty, as the user has already seen a warning. */
const slipNotSent = {success: false, result: undefined, message: ''};

/**
 * Returns functions that record the payment of an instalment and then go back to the contract. For the last instalment,
 * the user first confirms the delivery address.
 */
export function useRecordPaymentAndGoBack(
  props: ScreenProps & AddressConfirm,
  pay: InstallmentToPay,
  showSlipFailure: (message: string) => void,
) {
  const {openLoading, closeLoading, openModal, openFlashMessage, showAlreadyDone} = props;
  const {quo_num, index} = pay;
  const [sending] = useState(() => restoreInstalmentSending(quo_num, index));
  const [qrPayment] = useState(() => getQrPayment(pay));
  const request = useRequest(props);
  const openContract = useReturnToContract();

  const slipFormData = (slip: TransferAnswers) => objToformData(instalmentPaymentBody(pay, slip));
  const confirmAddress = async (slip?: TransferAnswers) => {
    openLoading();
    await delay();
    closeLoading();
    // A QR payment of the last instalment needs no data, as the server records it by itself.
    if (slip && !qrPayment.paidAt) openModal(slipFormData(slip), 'slip');
    else openModal(undefined, 'qrcode');
  };

  const uploadQrPayment = async () => {
    const form = objToformData(instalmentPaymentBody(pay, {bankValue: 'qrcode', date: qrPayment.paidAt}));
    const response = await recordInstalmentPayment(sending, form, pay, {asksServerFirst: true});
    if (response.success || sending.isUncertain) return response;
    // The server has refused to record the payment. If the contract doesn't show this instalment as paid by QR code
    // either, the payment was for another one.
    const row = await fetchInstalment(quo_num, index).catch(() => undefined);
    if (row && row.status !== PAID_BY_QR) qrPayment.setPaidAt(undefined);
    return response;
  };
  const sendQrPayment = () =>
    request(uploadQrPayment, openContract, {
      loadingText: 'กำลังทำรายการ',
      showFailure: (message) => openFlashMessage({type: 'warn', header: message.split(';')[0]}),
    });

  const {detectPayment, ...qrDetection} = useQrPayment(props, pay, qrPayment, ({status}) => {
    // Another device may already have recorded the payment.
    sending.isSent = status === 'success';
    void record();
  });

  const uploadSlip = async (slip: TransferAnswers) => {
    if (!(await detectPayment())) return recordInstalmentPayment(sending, slipFormData(slip), pay);
    showWarnings(['งวดนี้ชำระเงินแล้ว', 'ระบบจึงไม่ได้ส่งสลิปที่แนบ', 'หากลูกค้าโอนเงินซ้ำ กรุณาติดต่อเจ้าหน้าที่คูฟ']);
    return slipNotSent;
  };
  const sendSlip = (slip: TransferAnswers) =>
    request(() => uploadSlip(slip), openContract, {
      loadingText: 'กำลังทำรายการ',
      showFailure(message) {
        // Needs no message, as `record` now records the QR payment instead of the slip.
        if (qrPayment.paidAt) return;
        if (sending.isOnServer) showAlreadyDone(alreadyPaidNotice(openContract));
        else showSlipFailure(message);
      },
    });

  /**
   * Records the slip. If there is none, or if the contract shows a QR payment, records the QR payment instead. For the
   * last instalment, only opens the address dialog, which records the slip.
   */
  const {run: record} = useBusy(async (slip?: TransferAnswers) => {
    if (isLastInstalment(pay)) return confirmAddress(slip);
    const isSlipRecorded = slip && (await sendSlip(slip));
    if (!isSlipRecorded && qrPayment.paidAt) await sendQrPayment();
  });

  return {
    ...qrDetection,
    isPaid: qrPayment.paidAt !== undefined,
    recordQrPayment: () => record(),
    recordSlip: (slip: TransferAnswers) => record(slip),
  };
}
