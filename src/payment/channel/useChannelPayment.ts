import {useEffect, useRef, useState} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {usePaymentSocket} from '@/components/screen/usePaymentSocket';
import {useRequest} from '@/components/screen/useRequest';
import {useReturnToApp} from '@/components/screen/useReturnToApp';
import {objToformData} from '@/core/lib/files';
import {isUnanswered, UPLOAD} from '@/core/net/request';
import type {PaidState, PaymentRecord, PaymentSocketEvent} from '@/core/records/payment';
import type {ResponseEnvelope} from '@/core/types/records';
import {askPlan, PAID} from '../askPlan';
import type {ChannelProps} from './channelProps';
import type {FinalRequest} from './finalRequest';
import {openJobForm} from './jobRoute';

/** What a socket event means for a payment, and what the user is told. */
type PaymentEvents = Readonly<Record<string, {means: PaidState; header?: string}>>;

const steps: readonly (PaidState | undefined)[] = ['', 'wait-pay', 'Paid!'];
/** A payment only ever moves forward. */
const furthest = (...states: (PaidState | undefined)[]) =>
  steps[Math.max(0, ...states.map((state) => steps.indexOf(state)))] as PaidState;

const statesOfPlan: Readonly<Record<string, PaidState | undefined>> = {[PAID]: 'Paid!', 'wait-pay': 'wait-pay'};

/** How far the payment had come when it was loaded. A transfer doesn't care for a card payment that is awaited. */
function planned({status}: PaymentRecord, events: PaymentEvents): PaidState {
  const state = statesOfPlan[status ?? ''];
  return Object.values(events).find(({means}) => means === state)?.means ?? '';
}

/** A customer may still pay by the QR code or the page that was opened before another way was chosen. */
const payments = ['ThaiQRnotification', 'CreditCardSuccess'];

const stored: ResponseEnvelope = {success: true, result: {}, message: ''};

/**
 * What the parts that take a payment share: they learn that the money has arrived from the socket, and from the plan
 * whenever the user comes back to the app, and they end the payment with one upload, after which the job form opens.
 */
export function useChannelPayment(props: ChannelProps & ScreenProps, events: PaymentEvents) {
  const {item, state, flow, paid, onUpdate, isFinal, onFinal, openFlashMessage} = props;
  const {quo_num} = state;
  const [heard, setHeard] = useState<PaidState>('');
  const isPay = furthest(heard, state.isPay, planned(state, events), isFinal ? 'Paid!' : '');
  const hear = (next: PaidState) => setHeard((before) => furthest(before, next));

  const tell = useRef(paid);
  tell.current = paid;
  useEffect(() => {
    if (isPay) tell.current(isPay);
  }, [isPay]);

  const ask = () => askPlan(quo_num, flow, item.type_insure);
  const look = useRequest();
  const readPlan = async () => {
    if (isPay === 'Paid!') return;
    await look(ask, ({status}) => status === PAID && hear('Paid!'), {refused: '', failed: ''});
  };
  useReturnToApp(readPlan);

  /** The money came another way than by what is uploaded here. */
  const hasArrived = useRef(false);
  const handlerOf = (name: string) => (event?: PaymentSocketEvent) => {
    const isOwn = event?.quo_num === quo_num;
    if (event?.quo_num && !isOwn) return;
    if (!isOwn || !events[name]) return readPlan();
    const {means, header} = events[name];
    hasArrived.current ||= means === 'Paid!';
    if (furthest(isPay, means) === isPay) return;
    hear(means);
    if (header) openFlashMessage({type: 'success', header});
  };
  const names = new Set([...payments, ...Object.keys(events)]);
  const handlers = [...names].map((name) => [name, handlerOf(name)]);
  // The line of a phone breaks often; what was said in between stands in the plan.
  usePaymentSocket({connect: readPlan, ...Object.fromEntries(handlers)});

  /** The last upload got no answer: the server may hold it. */
  const isUnsure = useRef(false);
  const isStored = async () => {
    const plan = await ask();
    if (!plan.success) throw plan;
    return plan.result.status === PAID;
  };

  /** Sends nothing again that the server may hold: the plan tells, unless it was paid before. */
  const save = async ({path, body}: FinalRequest): Promise<ResponseEnvelope> => {
    if (isUnsure.current && !hasArrived.current && (await isStored())) return stored;
    const isPaid = isPay === 'Paid!';
    const message = await onUpdate();
    if (message && !isPaid) return {...stored, success: false, message};
    try {
      return await UPLOAD(path, objToformData(body));
    } catch (failure) {
      if (isPaid || hasArrived.current || !isUnanswered(failure)) throw failure;
      isUnsure.current = true;
      if (await isStored().catch(() => false)) return stored;
      throw failure;
    }
  };

  const request = useRequest(props);
  const upload = useRef<'running' | 'done'>(undefined);
  /** Ends the payment and opens the job form; once that is done it only opens the form. */
  const confirm = async (final: FinalRequest, tellFailure?: (message: string) => void) => {
    if (isFinal || upload.current === 'done') return openJobForm(props);
    if (upload.current) return;
    upload.current = 'running';
    const take = () => {
      upload.current = 'done';
      onFinal();
      openJobForm(props);
    };
    const isDone = await request(() => save(final), take, {loading: 'กำลังทำรายการ', tell: tellFailure});
    if (!isDone && upload.current === 'running') upload.current = undefined;
  };

  return {isPay, confirm};
}
