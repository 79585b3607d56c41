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
import {GET, messageOf} from '@/core/net/request';
import type {InstallmentContract, InstallmentRow, InstallmentToPay} from '@/core/records/installment';
import type {ResponseEnvelope} from '@/core/types/records';
import {PAID_BY_QR} from '@/dialogs/cards/instalment/instalmentRules';
import {rowOf} from './attachRecord';
import {isPaidBy, qrPaymentOf} from './qrPayment';

/** Learns that an instalment was paid by Thai QR, and tells it once. */
export function useQrPayment(props: ScreenProps, pay: InstallmentToPay, onPaid: (row: InstallmentRow) => void) {
  const {quo_num, index, type_attach, fine} = pay;
  const [payment] = useState(() => qrPaymentOf(pay));
  const [isPaid, setPaid] = useState(Boolean(payment.paidAt));
  const [isUnread, setUnread] = useState(false);
  const mark = (paidAt?: Date) => {
    payment.paidAt = paidAt;
    setPaid(Boolean(paidAt));
  };

  const take = (contract: InstallmentContract) => {
    // A notice may have come while the user's own question was on its way.
    if (payment.paidAt) return true;
    setUnread(false);
    const {notice = currentTime()} = payment;
    const row = rowOf(contract, index);
    const isFound = row && isPaidBy(row, payment, pay);
    payment.notice = undefined;
    if (!isFound) return false;
    mark(toDate(row.date_pay) ?? notice);
    openFlashMessage({type: 'success', header: 'ชำระเงินเรียบร้อยแล้ว'});
    onPaid(row);
    return true;
  };
  const fetchPayment = () => GET(GET_DETAIL_INSTALLMENT(quo_num));
  /** Nobody needs to pay by QR code what a slip proves. The office has yet to check it. */
  const tellSlip = (contract: InstallmentContract) => {
    const hasSlip = rowOf(contract, index)?.status === 'verify';
    if (hasSlip) openFlashMessage({type: 'warn', header: 'งวดนี้แนบสลิปแล้ว'});
    return hasSlip;
  };
  const check = usePaymentCheck(props, {
    fetchPayment,
    handlePayment: (contract) => take(contract) || tellSlip(contract),
  });
  const look = useRequest();
  const readContract = async () => {
    // Another screen of this instalment may have learned it.
    if (payment.paidAt) return setPaid(true);
    await look(fetchPayment, take, {
      isUrgent: true,
      showFailure(header) {
        // Who knows of no payment misses nothing.
        if (!payment.notice && pay.status !== PAID_BY_QR) return;
        setUnread(true);
        openFlashMessage({type: 'warn', header});
      },
    });
  };
  useOnMount(readContract);
  usePaymentSocket(readContract, {
    ThaiQRnotification: (event) => {
      if (event?.quo_num !== quo_num || payment.paidAt) return;
      payment.notice = currentTime();
      void readContract();
    },
  });

  return {
    isPaid,
    /** When it was paid, as far as is known by now. */
    paidAt: () => payment.paidAt,
    /** It was another instalment that was paid. */
    forget: () => mark(),
    /** Word has come of a payment, but the contract can't be asked about it. */
    isUnread,
    readContract,
    check,
    /** What keeps a slip back: it would take the place of a payment of which no word has come. */
    async obstacle(): Promise<ResponseEnvelope<unknown> | undefined> {
      const contract = await fetchPayment().catch((failure) => failure);
      if (!contract.success) return {success: false, result: {}, message: messageOf(contract)};
      if (rowOf(contract.result, index)?.status !== PAID_BY_QR || !take(contract.result)) return undefined;
      openWarnings(['งวดนี้ชำระเงินแล้ว', 'ระบบจึงไม่ได้ส่งสลิปที่แนบ', 'หากลูกค้าโอนเงินซ้ำ กรุณาติดต่อเจ้าหน้าที่คูฟ']);
      return {success: false, result: {}, message: ''};
    },
    /** Its code is on the screen. */
    onShowCode() {
      payment.shownAt ??= currentTime();
      payment.fined = {type_attach, fine};
    },
  };
}
