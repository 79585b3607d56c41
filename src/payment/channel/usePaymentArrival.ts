import {useEffect, useEffectEvent} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useCheckPayment} from '@/components/screen/useCheckPayment';
import {usePaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {isPaidStatus, isSubmittedStatus, PAID} from '@/core/lib/jobs/status';
import {parseBaht, roundToSatang} from '@/core/lib/payment/figures';
import type {DetectedPayment, MoneyValue, PaidState, PaymentSocketEvent, SelfPayMethod} from '@/core/records/payment';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import {useAnswers} from '@/forms/fields/useFormScreen';
import {fetchPaymentDetail} from '../fetchPaymentDetail';
import {rememberedPayments, wasCardLinkRequested} from '../rememberedPayments';
import type {ChannelProps} from './channelProps';

/** What is known about the payment so far. */
interface PaymentProgress {
  /** Whether the customer was sent the link to the online payment page. */
  isLinkSent?: boolean;
  /** Whether the payment was detected while this component was open. */
  hasArrived?: boolean;
  /** The customer's payment by QR code or online, even if it was made before this component was opened. */
  detectedPayment?: DetectedPayment;
  /**
   * Whether an event has reported a card payment without saying for which sale. If this sale then turns out to be paid,
   * the payment is assumed to be for it.
   */
  isCardCharged?: boolean;
}

export interface SelfPayment {
  /**
   * "card" for all card payments, "qr" for transfers by QR code or slip, `undefined` if only a slip is possible or the
   * app doesn't know the payment method.
   */
  selfPayMethod?: SelfPayMethod;
  /** The amount to pay with `selfPayMethod`. */
  amount?: MoneyValue;
}

/** Messages that the money hasn't arrived yet. */
const unpaidMessages = {
  card: 'ยังไม่ได้รับการชำระเงินผ่านบัตรเครดิต',
  qr: 'ยังไม่ได้รับการชำระเงินผ่าน QR Code',
  other: 'ยังไม่ได้รับการชำระเงิน',
};

/** Detects that the money has arrived: by socket events, and by checking the sale's status, as events can be missed. */
export function usePaymentArrival(props: ChannelProps & ScreenProps, {selfPayMethod, amount}: SelfPayment) {
  const {item, state, flow, isFinal, onPaidStateChange, reopen, openFlashMessage} = props;
  const {quo_num, status} = state;
  const isByCard = selfPayMethod === 'card';
  // `getProgress` returns the latest progress, even in a function that was waiting for a request.
  const {
    values: progress,
    getLatest: getProgress,
    set: update,
  } = useAnswers<PaymentProgress>({detectedPayment: state.detectedPayment});

  const isPaid = isFinal || progress.hasArrived || state.isPay === 'Paid!' || isPaidStatus(status);
  // For transfers, a `status` of "wait-pay" is ignored, as a life premium can still be paid by transfer while a card
  // payment is pending.
  const isAwaited = progress.isLinkSent || state.isPay === 'wait-pay' || (isByCard && status === 'wait-pay');
  const unpaidState: PaidState = isAwaited ? 'wait-pay' : '';
  const isPay: PaidState = isPaid ? 'Paid!' : unpaidState;
  const reportState = useEffectEvent(onPaidStateChange);
  useEffect(() => {
    if (isPay) reportState(isPay);
  }, [isPay]);

  /** Returns the customer's payment if it may differ from the last selected payment method or amount. */
  const findMismatch = () => {
    const {detectedPayment} = getProgress();
    if (!detectedPayment) return undefined;
    const {way: method, asked: requestedAmount, isUnsure} = detectedPayment;
    // The amount may have changed since the QR code or payment page was opened.
    const isOtherAmount =
      parseBaht(requestedAmount) > 0 && roundToSatang(parseBaht(requestedAmount)) !== roundToSatang(parseBaht(amount));
    return isUnsure || method !== selfPayMethod || isOtherAmount ? detectedPayment : undefined;
  };
  const markPaidBy = (method: SelfPayMethod) => {
    // Keeps an earlier mismatch, as the staff have to resolve it even if the customer pays again as selected.
    if (findMismatch()) return;
    update({detectedPayment: {way: method, asked: getOrCreateBegunJob(quo_num).payment.asked[method]}});
    const mismatch = findMismatch();
    if (mismatch) void rememberedPayments.persist(quo_num, mismatch);
  };

  const fetchDetail = () => fetchPaymentDetail(quo_num, flow, item.type_insure);
  /** Handles the sale's status after it was fetched from the server. Returns whether the sale is paid. */
  const handleDetail = (detail: {status?: string}) => {
    if (isSubmittedStatus(detail.status)) reopen();
    else if (detail.status === PAID) {
      const {isCardCharged, detectedPayment} = getProgress();
      if (isCardCharged && !detectedPayment) markPaidBy('card');
      update({hasArrived: true});
    }
    update({isCardCharged: false});
    return isPaidStatus(detail.status);
  };
  const request = useRequest();
  const checkStatus = async () => {
    if (isPaid && !getProgress().isCardCharged) return;
    await request(fetchDetail, handleDetail, {refusedMessage: '', failedMessage: '', isUrgent: true});
  };
  const unpaidMessage = unpaidMessages[selfPayMethod ?? 'other'];
  const checkPayment = useCheckPayment(props, {fetchPayment: fetchDetail, handlePayment: handleDetail, unpaidMessage});

  const showSuccess = (header: string) => {
    if (!findMismatch()) openFlashMessage({type: 'success', header});
  };
  /**
   * Handles the event that a customer has paid, even if another payment method is selected by now. A QR code or payment
   * page that was opened earlier can still be used.
   */
  const handlePaid = (method: SelfPayMethod, event?: PaymentSocketEvent) => {
    if (!event?.quo_num) {
      // Without a quotation number, the event may be about another sale. A card payment is only assumed to be for this
      // sale if this device has requested its payment page, and if it wasn't paid before this component was opened.
      const canBeThisSale = wasCardLinkRequested(method, quo_num) && (!isPaid || getProgress().hasArrived);
      if (canBeThisSale) update({isCardCharged: true});
      return checkStatus();
    }
    if (event.quo_num !== quo_num) return;
    markPaidBy(method);
    if (isPaid) return;
    update({hasArrived: true});
    if (method === 'qr') showSuccess('ชำระเงินเรียบร้อยแล้ว');
  };
  const handleLinkSent = (event?: PaymentSocketEvent) => {
    if (!event?.quo_num) return checkStatus();
    if (event.quo_num !== quo_num || isPay) return;
    update({isLinkSent: true});
    showSuccess('ส่งลิงค์สำเร็จ รอชำระเงิน');
  };
  usePaymentSocket(checkStatus, {
    ThaiQRnotification: (event) => handlePaid('qr', event),
    CreditCardSuccess: (event) => handlePaid('card', event),
    ...(isByCard && {CreditCard: handleLinkSent}),
  });

  return {isPay, getProgress, findMismatch, fetchDetail, checkPayment};
}
