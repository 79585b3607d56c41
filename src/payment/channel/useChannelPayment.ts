import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useBusy} from '@/components/screen/useBusy';
import {usePaymentCheck} from '@/components/screen/usePaymentCheck';
import {usePaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {objToformData} from '@/core/lib/files';
import {isHandedIn, PAID} from '@/core/lib/jobs/status';
import {baht, cents} from '@/core/lib/payment/figures';
import {isAnswerLost, UPLOAD} from '@/core/net/request';
import {sendOnce} from '@/core/net/sendOnce';
import type {
  MoneyValue,
  NoticedPayment,
  OwnWay,
  PaidState,
  PaymentRecord,
  PaymentSocketEvent,
} from '@/core/records/payment';
import {begunJob} from '@/core/session/begunJob';
import {askPlan, PAID_ALREADY, paidStateOf} from '../askPlan';
import {isCardAsked, noticedPayments, paymentNotices} from '../noticedPayment';
import type {ChannelProps} from './channelProps';
import {isChargedByBroker, isEndedBefore} from './endedBefore';
import type {FinalRequest} from './finalRequest';
import {openJobForm} from './jobRoute';

/** What a socket event means for a payment, and what the user is told. */
type PaymentEvents = Readonly<Record<string, {means: PaidState; header?: string}>>;

const steps: readonly (PaidState | undefined)[] = ['', 'wait-pay', 'Paid!'];
/** A payment only ever moves forward. */
const furthest = (...states: (PaidState | undefined)[]) =>
  steps[Math.max(0, ...states.map((state) => steps.indexOf(state)))] as PaidState;

/** How far the payment had come when it was loaded. A transfer doesn't care for a card payment that is awaited. */
function planned({status}: PaymentRecord, events: PaymentEvents): PaidState {
  const state = paidStateOf(status);
  return Object.values(events).find(({means}) => means === state)?.means ?? '';
}

/** How the last upload has gone, as far as what the server says of the sale leaves that standing. */
function pastOf(quo_num: string, isPaid: boolean) {
  const {payment} = begunJob(quo_num);
  // It may have been made on another day. One that was turned down since is made anew.
  if (isPaid) payment.isUncertain ||= !payment.isSent;
  else payment.isSent = false;
  return payment;
}

const refused = (message: string) => ({success: false, result: {}, message});

interface Channel {
  events: PaymentEvents;
  /** How the customer can pay by themselves there, if they can. */
  ownWay?: OwnWay;
  /** How much they are to pay so. */
  amount?: MoneyValue;
  /** What is told when no money has come yet, if not that of a Thai QR code. */
  unpaid?: string;
}

/**
 * What the parts that take a payment share: they learn that the money has arrived from the socket, and from the plan
 * whenever the user comes back, and they end the payment with one upload, after which the job form opens.
 */
export function useChannelPayment(props: ChannelProps & ScreenProps, {events, ownWay, amount, unpaid}: Channel) {
  const {item, state, flow, paid, onHandedIn, onUpdate, isFinal, onFinal, openFlashMessage} = props;
  const {quo_num} = state;
  const [heard, setHeard] = useState<PaidState>('');
  const isPay = furthest(heard, state.isPay, planned(state, events), isFinal ? 'Paid!' : '');
  /** The money has come while the part was open. */
  const hasCome = useRef(false);
  const hear = (next: PaidState) => {
    hasCome.current ||= next === 'Paid!';
    setHeard((before) => furthest(before, next));
  };
  const [past] = useState(() => pastOf(quo_num, isPay === 'Paid!'));

  const tell = useEffectEvent(paid);
  useEffect(() => {
    if (isPay) tell(isPay);
  }, [isPay]);

  /** The way that a notice has named. */
  const [noticed, setNoticed] = useState(state.noticed);
  const newestNotice = useRef(noticed);
  // The code or the page may have been opened before another plan or a discount was chosen.
  const isOther = ({way, asked, isUnsure}: NoticedPayment) =>
    isUnsure || way !== ownWay || (baht(asked) > 0 && cents(baht(asked)) !== cents(baht(amount)));
  const isOtherwise = () => newestNotice.current !== undefined && isOther(newestNotice.current);
  const notice = (way: OwnWay) => {
    // The staff settle it, also when the chosen way is paid besides.
    if (isOtherwise()) return;
    newestNotice.current = {way, asked: past.asked[way]};
    setNoticed(newestNotice.current);
    if (isOtherwise()) void noticedPayments.keep(quo_num, newestNotice.current);
  };
  /** The customer has paid by themselves. */
  const hasMoney = useRef(false);
  const payBy = (way: OwnWay) => {
    hasMoney.current = true;
    notice(way);
  };
  /** A card was charged, for this sale if its plan says now that it is paid. */
  const isCardCharged = useRef(false);

  const ask = () => askPlan(quo_num, flow, item.type_insure);
  const takePlan = ({status}: {status?: string}) => {
    if (isHandedIn(status)) onHandedIn();
    else if (status === PAID) {
      if (isCardCharged.current && !newestNotice.current) payBy('card');
      hear('Paid!');
    }
    isCardCharged.current = false;
    return paidStateOf(status) === 'Paid!';
  };
  const look = useRequest();
  const readPlan = async () => {
    if (isPay !== 'Paid!' || isCardCharged.current)
      await look(ask, takePlan, {refused: '', failed: '', isUrgent: true});
  };
  const check = usePaymentCheck(props, {ask, take: takePlan, unpaid});

  const handlerOf = (name: string) => (event?: PaymentSocketEvent) => {
    const way = paymentNotices.get(name);
    if (!event?.quo_num) {
      // It may be somebody else's payment, and this one made on its own way before.
      isCardCharged.current ||= isCardAsked(way, quo_num) && (isPay !== 'Paid!' || hasCome.current);
      return readPlan();
    }
    if (event.quo_num !== quo_num) return;
    if (way) payBy(way);
    const {means, header} = events[name] ?? {means: 'Paid!'};
    if (furthest(isPay, means) === isPay) return;
    hear(means);
    if (header && !isOtherwise()) openFlashMessage({type: 'success', header});
  };
  // A customer may still pay by the QR code or the page that was opened before another way was chosen.
  const names = new Set([...paymentNotices.keys(), ...Object.keys(events)]);
  const handlers = [...names].map((name) => [name, handlerOf(name)]);
  usePaymentSocket(readPlan, Object.fromEntries(handlers));

  /** The payment was ended elsewhere, and the job handed in. */
  const isOver = useRef(false);
  const save = ({path, body}: FinalRequest) => {
    const isPaid = isPay === 'Paid!';
    const upload = async () => {
      const message = await onUpdate();
      if (message) return refused(message);
      // Neither a card nor a slip goes out for what has been paid since.
      if (isOtherwise() || (!isPaid && hasCome.current)) return refused(PAID_ALREADY);
      return UPLOAD(path, objToformData(body));
    };
    const hasArrived = async () => {
      const plan = await ask().catch((failure) => failure);
      // Whatever keeps the plan from being read, nothing is sent again.
      if (!plan.success) throw isAnswerLost(plan) ? plan : {success: false, message: 'SERVER_ERROR'};
      isOver.current = isHandedIn(plan.result.status);
      if (isOver.current) return true;
      if (plan.result.status !== PAID) return false;
      if (!isPaid && !hasMoney.current) return true;
      // The money may have come by itself, and not by the upload whose answer was missed.
      return isChargedByBroker(plan.result) || isEndedBefore(state);
    };
    return sendOnce(past, upload, hasArrived);
  };

  const request = useRequest(props);
  /** Ends the payment and opens the job form; once that is done it only opens the form. */
  const {run: confirm} = useBusy(async (final: FinalRequest, tellFailure?: (message: string) => void) => {
    if (isFinal) return openJobForm(props);
    const take = () => {
      if (isOver.current) return onHandedIn();
      if (isOtherwise()) return;
      onFinal();
      openJobForm(props);
    };
    await request(() => save(final), take, {loading: 'กำลังทำรายการ', tell: tellFailure});
  });

  return {isPay, confirm, check, paidOtherwise: noticed && isOther(noticed) ? noticed : undefined};
}
