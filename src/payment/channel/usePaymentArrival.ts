import {useEffect, useEffectEvent} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {usePaymentCheck} from '@/components/screen/usePaymentCheck';
import {usePaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {isPaidStatus, isSubmittedStatus, PAID} from '@/core/lib/jobs/status';
import {parseBaht, roundToSatang} from '@/core/lib/payment/figures';
import type {MoneyValue, NoticedPayment, PaidState, PaymentSocketEvent, SelfPayMethod} from '@/core/records/payment';
import {getBegunJob} from '@/core/session/begunJob';
import {useAnswers} from '@/forms/fields/useFormScreen';
import {fetchPaymentDetail} from '../fetchPaymentDetail';
import {rememberedPayments, wasCardLinkRequested} from '../rememberedPayments';
import type {ChannelProps} from './channelProps';

/** What is known of the money. */
interface PaymentProgress {
  /** The customer has received the link to the page that charges their card. */
  isLinkSent?: boolean;
  /** The money has arrived while the payment part was open. */
  hasArrived?: boolean;
  /** How the customer has paid by themselves, also if that was before the payment part was opened. */
  noticed?: NoticedPayment;
  /** Some customer's card was charged. It was for this sale if the plan now says that it's paid. */
  isCardCharged?: boolean;
}

export interface SelfPayment {
  /** How customers can pay by themselves with the chosen payment method, if they can. */
  selfPayMethod?: SelfPayMethod;
  /** How much they have to pay that way. */
  amount?: MoneyValue;
}

/** Detects that the money has arrived: by the server's events, and by the plan whenever the user comes back. */
export function usePaymentArrival(props: ChannelProps & ScreenProps, {selfPayMethod, amount}: SelfPayment) {
  const {item, state, flow, isFinal, onPaidStateChange, onAlreadySubmitted, openFlashMessage} = props;
  const {quo_num, status} = state;
  const isByCard = selfPayMethod === 'card';
  // A pending final request also needs the latest progress.
  const {values: progress, getLatest: getProgress, set: update} = useAnswers<PaymentProgress>({noticed: state.noticed});

  const isPaid = isFinal || progress.hasArrived || state.isPay === 'Paid!' || isPaidStatus(status);
  // A pending card payment doesn't hold up a transfer.
  const isAwaited = progress.isLinkSent || state.isPay === 'wait-pay' || (isByCard && status === 'wait-pay');
  const unpaidState: PaidState = isAwaited ? 'wait-pay' : '';
  const isPay: PaidState = isPaid ? 'Paid!' : unpaidState;
  const reportState = useEffectEvent(onPaidStateChange);
  useEffect(() => {
    if (isPay) reportState(isPay);
  }, [isPay]);

  /** Returns how the customer has paid, if it was by another method, or another amount, than was chosen last. */
  const findMismatch = () => {
    const {noticed} = getProgress();
    if (!noticed) return undefined;
    const {way, asked, isUnsure} = noticed;
    // The code or the page may have been opened before another plan or a discount was chosen.
    const isOtherAmount = parseBaht(asked) > 0 && roundToSatang(parseBaht(asked)) !== roundToSatang(parseBaht(amount));
    return isUnsure || way !== selfPayMethod || isOtherAmount ? noticed : undefined;
  };
  const markPaidBy = (way: SelfPayMethod) => {
    // Staff have to settle the first mismatch, even if the customer then pays as chosen, too.
    if (findMismatch()) return;
    update({noticed: {way, asked: getBegunJob(quo_num).payment.asked[way]}});
    const mismatch = findMismatch();
    if (mismatch) void rememberedPayments.persist(quo_num, mismatch);
  };

  const fetchPlan = () => fetchPaymentDetail(quo_num, flow, item.type_insure);
  /** Applies the status of the plan. Returns whether the sale is paid. */
  const handlePlan = (plan: {status?: string}) => {
    if (isSubmittedStatus(plan.status)) onAlreadySubmitted();
    else if (plan.status === PAID) {
      const {isCardCharged, noticed} = getProgress();
      if (isCardCharged && !noticed) markPaidBy('card');
      update({hasArrived: true});
    }
    update({isCardCharged: false});
    return isPaidStatus(plan.status);
  };
  const request = useRequest();
  const checkPlan = async () => {
    if (isPaid && !getProgress().isCardCharged) return;
    await request(fetchPlan, handlePlan, {refusedMessage: '', failedMessage: '', isUrgent: true});
  };
  const unpaidMessage = isByCard ? 'ยังไม่ได้รับการชำระเงินผ่านบัตรเครดิต' : undefined;
  const checkPayment = usePaymentCheck(props, {fetchPayment: fetchPlan, handlePayment: handlePlan, unpaidMessage});

  const showSuccess = (header: string) => {
    if (!findMismatch()) openFlashMessage({type: 'success', header});
  };
  /** Customers may still pay by a QR code or page that was opened before another payment method was chosen. */
  const handlePaid = (way: SelfPayMethod, event?: PaymentSocketEvent) => {
    if (!event?.quo_num) {
      // The event may be about another sale, and this one may have been paid by another method before.
      const canBeThisSale = wasCardLinkRequested(way, quo_num) && (!isPaid || getProgress().hasArrived);
      if (canBeThisSale) update({isCardCharged: true});
      return checkPlan();
    }
    if (event.quo_num !== quo_num) return;
    markPaidBy(way);
    if (isPaid) return;
    update({hasArrived: true});
    if (way === 'qr') showSuccess('ชำระเงินเรียบร้อยแล้ว');
  };
  const handleLinkSent = (event?: PaymentSocketEvent) => {
    if (!event?.quo_num) return checkPlan();
    if (event.quo_num !== quo_num || isPay) return;
    update({isLinkSent: true});
    showSuccess('ส่งลิงค์สำเร็จ รอชำระเงิน');
  };
  usePaymentSocket(checkPlan, {
    ThaiQRnotification: (event) => handlePaid('qr', event),
    CreditCardSuccess: (event) => handlePaid('card', event),
    ...(isByCard && {CreditCard: handleLinkSent}),
  });

  return {isPay, getProgress, findMismatch, fetchPlan, checkPayment};
}
