import {useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useOnMount} from '@/components/screen/useOnMount';
import {usePaymentCheck} from '@/components/screen/usePaymentCheck';
import {usePaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {openFlashMessage, openWarnings} from '@/core/alert/dropDownHolder';
import {currentTime} from '@/core/clock';
import {toDate} from '@/core/lib/dates/dates';
import {GET_DETAIL_INSTALLMENT} from '@/core/net/endpoints';
import {GET, getFailureMessage} from '@/core/net/request';
import {catchFailure} from '@/core/net/response';
import type {InstallmentContract, InstallmentRow, InstallmentToPay} from '@/core/records/installment';
import type {ResponseEnvelope} from '@/core/types/records';
import {PAID_BY_QR} from '@/dialogs/cards/instalment/instalmentRules';
import {getQrPayment, isInstalmentPaid} from './qrPayment';
import {findInstalment} from './recordInstalmentPayment';

/** Detects that an instalment was paid by Thai QR code, and calls `onPaid` once. */
export function useQrPayment(props: ScreenProps, pay: InstallmentToPay, onPaid: (row: InstallmentRow) => void) {
  const {quo_num, index, type_attach, fine} = pay;
  const [payment] = useState(() => getQrPayment(pay));
  const [isPaid, setPaid] = useState(Boolean(payment.paidAt));
  const [isUnconfirmed, setUnconfirmed] = useState(false);
  const markPaid = (paidAt?: Date) => {
    payment.paidAt = paidAt;
    setPaid(Boolean(paidAt));
  };

  const fetchContract = () => GET(GET_DETAIL_INSTALLMENT(quo_num));
  /** Returns whether the instalment is paid by QR code, by its contract. */
  const handleContract = (contract: InstallmentContract) => {
    // An event may have come while the user was checking the payment.
    if (payment.paidAt) return true;
    setUnconfirmed(false);
    const {announcedAt = currentTime()} = payment;
    const row = findInstalment(contract, index);
    const isFound = row && isInstalmentPaid(row, payment, pay);
    payment.announcedAt = undefined;
    if (!isFound) return false;
    markPaid(toDate(row.date_pay) ?? announcedAt);
    openFlashMessage({type: 'success', header: 'ชำระเงินเรียบร้อยแล้ว'});
    onPaid(row);
    return true;
  };
  /** Warns that the instalment was paid by a slip, which staff still have to check. Returns whether it was. */
  const warnOfSlip = (contract: InstallmentContract) => {
    const hasSlip = findInstalment(contract, index)?.status === 'verify';
    if (hasSlip) openFlashMessage({type: 'warn', header: 'งวดนี้แนบสลิปแล้ว'});
    return hasSlip;
  };
  const checkPayment = usePaymentCheck(props, {
    fetchPayment: fetchContract,
    handlePayment: (contract) => handleContract(contract) || warnOfSlip(contract),
  });

  const request = useRequest();
  const loadContract = async () => {
    // Another screen of this instalment may have detected the payment.
    if (payment.paidAt) return setPaid(true);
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
    isPaid,
    /** Returns when it was paid, as far as that is known by now. */
    paidAt: () => payment.paidAt,
    /** For a payment that turned out to be for another instalment. */
    unmarkPaid: () => markPaid(),
    /** Whether an event has announced a payment, but the contract can't be loaded. */
    isUnconfirmed,
    loadContract,
    checkPayment,

    /** Returns why a slip must not be sent: it would replace a payment by QR code that no event has announced. */
    async findSlipRefusal(): Promise<ResponseEnvelope<unknown> | undefined> {
      const contract = await catchFailure(fetchContract());
      if (!contract.success) return {success: false, result: {}, message: getFailureMessage(contract)};
      const isPaidByQr =
        findInstalment(contract.result, index)?.status === PAID_BY_QR && handleContract(contract.result);
      if (!isPaidByQr) return undefined;
      openWarnings(['งวดนี้ชำระเงินแล้ว', 'ระบบจึงไม่ได้ส่งสลิปที่แนบ', 'หากลูกค้าโอนเงินซ้ำ กรุณาติดต่อเจ้าหน้าที่คูฟ']);
      return {success: false, result: {}, message: ''};
    },

    /** To be called when the QR code shows. */
    onShowCode() {
      payment.shownAt ??= currentTime();
      payment.fined = {type_attach, fine};
    },
  };
}
