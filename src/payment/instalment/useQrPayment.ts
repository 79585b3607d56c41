import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useCheckPayment} from '@/components/screen/useCheckPayment';
import {useOnMount} from '@/components/screen/useOnMount';
import {usePaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {currentTime} from '@/core/clock';
import {toDate} from '@/core/lib/dates/dates';
import {GET_DETAIL_INSTALLMENT} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {unwrapResponse} from '@/core/net/response';
import type {InstallmentContract, InstallmentRow, InstallmentToPay} from '@/core/records/installment';
import {PAID_BY_QR} from '@/dialogs/cards/instalment/instalmentRules';
import {findPaidInstalment, type QrPayment} from './qrPayment';
import {findInstalment} from './recordInstalmentPayment';

/**
 * Detects that an instalment was paid by Thai QR code. Then marks `payment` as paid, and calls `onPaid` once with the
 * instalment from the contract.
 */
export function useQrPayment(
  props: ScreenProps,
  pay: InstallmentToPay,
  payment: QrPayment,
  onPaid: (row: InstallmentRow) => void,
) {
  const {quo_num, index, type_attach, fine} = pay;
  const [isUnconfirmed, setUnconfirmed] = useState(false);

  const fetchContract = () => GET(GET_DETAIL_INSTALLMENT(quo_num));
  const handlePaid = (row: InstallmentRow, paidAt: Date) => {
    payment.setPaidAt(paidAt);
    openFlashMessage({type: 'success', header: 'ชำระเงินเรียบร้อยแล้ว'});
    onPaid(row);
  };
  /** Looks for the payment in a contract that has just been loaded. */
  const handleContract = (contract: InstallmentContract) => {
    // Another request for the contract, such as one after a socket event, may have detected the payment already.
    if (payment.paidAt) return;
    setUnconfirmed(false);
    const row = findPaidInstalment(contract, payment, pay);
    const {announcedAt = currentTime()} = payment;
    payment.announcedAt = undefined;
    if (row) handlePaid(row, toDate(row.date_pay) ?? announcedAt);
  };
  /** Returns whether the staff still have to check a slip for this instalment. If so, also shows a warning. */
  const warnOfSlip = (contract: InstallmentContract) => {
    const hasSlip = findInstalment(contract, index)?.status === 'verify';
    if (hasSlip) openFlashMessage({type: 'warn', header: 'งวดนี้แนบสลิปแล้ว'});
    return hasSlip;
  };
  const checkPayment = useCheckPayment(props, {
    fetchPayment: fetchContract,
    handlePayment(contract) {
      handleContract(contract);
      return payment.paidAt !== undefined || warnOfSlip(contract);
    },
  });

  const request = useRequest();
  const loadContract = async () => {
    // Another open screen for this instalment may have detected the payment.
    if (payment.paidAt) return;
    await request(fetchContract, handleContract, {
      isUrgent: true,
      showFailure(header) {
        const isPaymentExpected = payment.announcedAt || pay.status === PAID_BY_QR;
        if (!isPaymentExpected) return;
        setUnconfirmed(true);
        openFlashMessage({type: 'warn', header});
      },
    });
  };
  useOnMount(loadContract);
  usePaymentSocket(loadContract, {
    ThaiQRnotification: (event) => {
      if (event?.quo_num !== quo_num || payment.paidAt) return;
      payment.announcedAt = currentTime();
      void loadContract();
    },
  });

  return {
    /** Whether a payment is expected, but couldn't be confirmed because the contract didn't load. */
    isUnconfirmed,
    loadContract,
    checkPayment,

    /**
     * Resolves to whether the contract shows a QR payment that hasn't been recorded yet. Called before a slip is sent,
     * as the app may have missed the event of the payment. Rejects if the contract can't be loaded.
     */
    async detectPayment(): Promise<boolean> {
      const contract = await unwrapResponse(fetchContract());
      const isPaidByQr = findInstalment(contract, index)?.status === PAID_BY_QR;
      if (isPaidByQr) handleContract(contract);
      return isPaidByQr;
    },

    /** To be called when the QR code is shown. */
    onShowCode() {
      payment.shownAt ??= currentTime();
      payment.includedFine = {type_attach, fine};
    },
  };
}
