import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {usePaymentCheck} from '@/components/screen/usePaymentCheck';
import {usePaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {isHandedIn, isPaidStatus, PAID} from '@/core/lib/jobs/status';
import {baht, cents} from '@/core/lib/payment/figures';
import type {MoneyValue, NoticedPayment, OwnWay, PaidState, PaymentSocketEvent} from '@/core/records/payment';
import {begunJob} from '@/core/session/begunJob';
import {askPlan} from '../askPlan';
import {isCardAsked, noticedPayments} from '../noticedPayment';
import type {ChannelProps} from './channelProps';

/** What was heard of the money. */
interface Heard {
  /** The customer has got the link to the page that charges their card. */
  isAwaited?: boolean;
  /** The money has come while the part was open. */
  hasCome?: boolean;
  /** How the customer has paid by themselves, also if that was heard before the part was opened. */
  noticed?: NoticedPayment;
  /** A card was charged, for this sale if its plan says now that it is paid. */
  isCardCharged?: boolean;
}

export interface OwnPayment {
  /** How the customer can pay by themselves on the chosen way, if they can. */
  ownWay?: OwnWay;
  /** How much they are to pay so. */
  amount?: MoneyValue;
}

/** Learns that the money has arrived: from the notices, and from the plan whenever the user comes back. */
export function useArrival(props: ChannelProps & ScreenProps, {ownWay, amount}: OwnPayment) {
  const {item, state, flow, isFinal, paid, onHandedIn, openFlashMessage} = props;
  const {quo_num, status} = state;
  const isByCard = ownWay === 'card';
  /** One record for all draws: an upload that is on its way has to know the newest, too. */
  const heard = useRef<Heard>({noticed: state.noticed}).current;
  const [, redraw] = useState({});
  const hear = (news: Heard) => {
    Object.assign(heard, news);
    redraw({});
  };

  const isPaid = isFinal || heard.hasCome || state.isPay === 'Paid!' || isPaidStatus(status);
  // A transfer doesn't care for a card payment that is awaited.
  const isAwaited = heard.isAwaited || state.isPay === 'wait-pay' || (isByCard && status === 'wait-pay');
  const isPay: PaidState = isPaid ? 'Paid!' : isAwaited ? 'wait-pay' : '';
  const tell = useEffectEvent(paid);
  useEffect(() => {
    if (isPay) tell(isPay);
  }, [isPay]);

  /** How the customer has paid, if it was on another way, or another amount, than was chosen last. */
  const paidOtherwise = () => {
    if (!heard.noticed) return undefined;
    const {way, asked, isUnsure} = heard.noticed;
    // The code or the page may have been opened before another plan or a discount was chosen.
    const isOtherAmount = baht(asked) > 0 && cents(baht(asked)) !== cents(baht(amount));
    return isUnsure || way !== ownWay || isOtherAmount ? heard.noticed : undefined;
  };
  /** The customer has paid by themselves. */
  const payBy = (way: OwnWay) => {
    // The staff settle it, also when the chosen way is paid besides.
    if (paidOtherwise()) return;
    hear({noticed: {way, asked: begunJob(quo_num).payment.asked[way]}});
    const other = paidOtherwise();
    if (other) void noticedPayments.keep(quo_num, other);
  };

  const fetchPayment = () => askPlan(quo_num, flow, item.type_insure);
  const handlePayment = (plan: {status?: string}) => {
    if (isHandedIn(plan.status)) onHandedIn();
    else if (plan.status === PAID) {
      if (heard.isCardCharged && !heard.noticed) payBy('card');
      hear({hasCome: true});
    }
    heard.isCardCharged = false;
    return isPaidStatus(plan.status);
  };
  const look = useRequest();
  const readPlan = async () => {
    if (!isPaid || heard.isCardCharged)
      await look(fetchPayment, handlePayment, {refusedMessage: '', failedMessage: '', isUrgent: true});
  };
  const unpaidMessage = isByCard ? 'ยังไม่ได้รับการชำระเงินผ่านบัตรเครดิต' : undefined;
  const check = usePaymentCheck(props, {fetchPayment, handlePayment, unpaidMessage});

  const tellSuccess = (header: string) => {
    if (!paidOtherwise()) openFlashMessage({type: 'success', header});
  };
  /** A customer may still pay by the QR code or the page that was opened before another way was chosen. */
  const hearOf = (way: OwnWay) => (event?: PaymentSocketEvent) => {
    if (!event?.quo_num) {
      // It may be somebody else's payment, and this one made on its own way before.
      if (isCardAsked(way, quo_num) && (!isPaid || heard.hasCome)) heard.isCardCharged = true;
      return readPlan();
    }
    if (event.quo_num !== quo_num) return;
    payBy(way);
    if (isPaid) return;
    hear({hasCome: true});
    if (way === 'qr') tellSuccess('ชำระเงินเรียบร้อยแล้ว');
  };
  const hearOfLink = (event?: PaymentSocketEvent) => {
    if (!event?.quo_num) return readPlan();
    if (event.quo_num !== quo_num || isPay) return;
    hear({isAwaited: true});
    tellSuccess('ส่งลิงค์สำเร็จ รอชำระเงิน');
  };
  usePaymentSocket(readPlan, {
    ThaiQRnotification: hearOf('qr'),
    CreditCardSuccess: hearOf('card'),
    ...(isByCard && {CreditCard: hearOfLink}),
  });

  return {isPay, heard, paidOtherwise, ask: fetchPayment, check};
}
