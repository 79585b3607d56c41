import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {openWarnings} from '@/core/alert/dropDownHolder';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {isHandedIn, PAID} from '@/core/lib/jobs/status';
import {channelPart} from '@/core/lib/payment/channels';
import {SAVE_PAYMENT_TRAN} from '@/core/net/endpoints';
import {messageOf, POST} from '@/core/net/request';
import {holdUp} from '@/core/net/sendOnce';
import type {PaymentRecord} from '@/core/records/payment';
import {begunJob} from '@/core/session/begunJob';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {askPlan, isOtherPlan, isOtherWay, PAID_ALREADY} from '../askPlan';
import {isEndedBefore} from '../channel/endedBefore';
import {noticedPayments} from '../noticedPayment';
import {unsavedDay} from './coverDay';

/**
 * Looks at the choices while the server is asked whether they are still open. If they are, the result corrects them; it
 * gives the message when they can't be paid for.
 */
type Check = () => Promise<() => Promise<string | undefined>>;

interface Choices {
  /** The quotation, as the screen got it. */
  item: OpenRecord;
  /** Line of insurance; motor when missing. */
  flow?: string;
  screen: Pick<FormScreen<PaymentRecord>, 'getLatest' | 'set'>;
  /** Ends when the amounts fit the choices. */
  settle(): Promise<void> | undefined;
  /** What the server gets to keep. */
  body(): OpenRecord;
  /** The customer has paid meanwhile, for what the server holds, or the job was handed in. Loads the quotation anew. */
  reopen(): void;
  /** What the day is called, where it isn't the start of cover. */
  day?: string;
}

/** The same to who has changed the choices since, and to who was about to send a card or a slip. */
const CHOICES_BACK = `${PAID_ALREADY}\nระบบจึงแสดงรายการตามที่ชำระไว้`;
const NOT_SENT = `${PAID_ALREADY}\nระบบจึงไม่ได้ส่งข้อมูลบัตรหรือสลิปครั้งนี้\nหากลูกค้าโอนเงินซ้ำ กรุณาติดต่อเจ้าหน้าที่คูฟ`;
const HANDED_IN = 'ใบเสนอราคานี้แจ้งงานแล้ว';
const OTHER_PLAN = 'แผนประกันหรือเบี้ยของใบเสนอราคานี้เปลี่ยนไปแล้ว\nกรุณาตรวจสอบยอดที่ต้องจ่ายอีกครั้ง';

const held: ResponseEnvelope = {success: true, message: '', result: {}};
const refused = (message: string): ResponseEnvelope => ({...held, success: false, message});

/** Has the server hold a payment's choices as the screen shows them. */
export function useSavedChoices(props: ScreenProps, choices: Choices) {
  const {item, flow, screen, settle, body, reopen, day} = choices;
  /** What the server holds, as it was sent. */
  const saved = useRef('');
  const last = useRef<Promise<unknown>>(Promise.resolve());
  const request = useRequest(props, {latestWins: true});
  const hasChanged = () => JSON.stringify(body()) !== saved.current;
  const isPaid = () => screen.getLatest().isPay === 'Paid!';
  /** After the payment only the day can be missing at the server. */
  const reasons = (message: string) => (isPaid() ? unsavedDay(day, flow) : message.split('\n'));

  /** Nobody can tell whether the customer has paid what was asked for here, or what another device has chosen since. */
  const keepAsked = async () => {
    const {asked} = begunJob(item.quo_num).payment;
    const shown = channelPart(screen.getLatest()) === 'card' ? 'card' : 'qr';
    const way = ([shown, 'qr', 'card'] as const).find((each) => asked[each]);
    if (way) await noticedPayments.keep(item.quo_num, {way, asked: asked[way], isUnsure: true});
  };

  /** Why the server's plan doesn't let the payment go on. */
  const obstacleOf = async (check?: Check, isLast = false): Promise<ResponseEnvelope | undefined> => {
    const [plan, correct] = await Promise.all([askPlan(item.quo_num, flow, item.type_insure), check?.()]);
    if (!plan.success) return plan;
    const {status} = plan.result;
    const isOver = isHandedIn(status);
    const shown = screen.getLatest();
    const isOther = isOtherPlan(shown, plan.result) || isOtherWay(shown, plan.result);
    // What was loaded after the payment is what the server held, and stands.
    const isElsewhere = isLast && status === PAID && shown.status !== PAID && isOther;
    if (isOver || isElsewhere || (status === PAID && !isPaid())) {
      const message = isPaid() ? PAID_ALREADY : hasChanged() ? CHOICES_BACK : NOT_SENT;
      if (isElsewhere && !(await isEndedBefore({...shown, chanel_main: plan.result.chanel_main}))) await keepAsked();
      reopen();
      return refused(isOver ? HANDED_IN : message);
    }
    // What is chosen here belongs to the plan before.
    if (!isPaid() && isOtherPlan(shown, plan.result)) {
      reopen();
      return refused(OTHER_PLAN);
    }
    const obstacle = await correct?.();
    return obstacle ? refused(obstacle) : undefined;
  };

  const saveNow = async (check?: Check, isLast = false) => {
    await settle();
    // A code or a link that was shown earlier can be paid at any time. What was paid for stays.
    if (isLast || (!isPaid() && (check || hasChanged()))) {
      const obstacle = await obstacleOf(check, isLast);
      if (obstacle) return obstacle;
    }
    if (!hasChanged()) return held;
    const sent = body();
    // Without an answer nobody knows which choices the server holds.
    saved.current = '';
    const answer = await POST(getServiceURL('save', flow ?? '') ?? SAVE_PAYMENT_TRAN, sent).catch((failure) => failure);
    if (answer.success) saved.current = JSON.stringify(sent);
    else if (isLast && isPaid()) {
      openWarnings(reasons(messageOf(answer)));
      return held;
    }
    return answer;
  };

  /** One save after the other. Who leaves the payment and opens it again waits for them, too. */
  const saveNext = (check?: Check, isLast?: boolean): Promise<ResponseEnvelope> => {
    const next = () => saveNow(check, isLast);
    const saving = last.current.then(next, next);
    last.current = saving;
    holdUp(begunJob(item.quo_num).payment, saving);
    return saving;
  };

  return {
    /** The choices came from the server. */
    hold() {
      saved.current = JSON.stringify(body());
    },

    /** Saves the choices unless the server holds them. Otherwise the money can't be taken, and the user is told why. */
    save: (then?: () => void, check?: Check) =>
      request(() => saveNext(check), then, {
        showFailure(message) {
          screen.set({confirmPayment: false});
          openWarnings(reasons(message));
        },
      }),

    /**
     * The same before the last upload, whether the choices have changed or not: the part that takes the money gets the
     * message. A payment that has been made goes on without what couldn't be saved, and whatever has become of its choices.
     */
    async onUpdate(check: Check) {
      const answer = await saveNext(isPaid() ? undefined : check, true).catch((failure) => failure);
      return answer.success ? undefined : messageOf(answer);
    },
  };
}
