import {useRef} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {openWarnings} from '@/core/alert/dropDownHolder';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {PAID} from '@/core/lib/jobs/status';
import {SAVE_PAYMENT_TRAN} from '@/core/net/endpoints';
import {messageOf, POST} from '@/core/net/request';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {askPlan} from '../askPlan';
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
  screen: Pick<FormScreen, 'newest' | 'set'>;
  /** Ends when the amounts fit the choices. */
  settle(): Promise<void> | undefined;
  /** What the server gets to keep. */
  body(): OpenRecord;
  /** The customer has paid meanwhile, for what the server holds. Loads the quotation anew. */
  reopen(): void;
  /** What the day is called, where it isn't the start of cover. */
  day?: string;
}

export const PAID_ALREADY = 'ใบเสนอราคานี้ชำระเงินแล้ว';

const held: ResponseEnvelope = {success: true, message: '', result: {}};
const refused = (message: string): ResponseEnvelope => ({...held, success: false, message});

/** Has the server hold a payment's choices as the screen shows them. */
export function useSavedChoices(props: ScreenProps, choices: Choices) {
  const {item, flow, screen, settle, body, reopen, day} = choices;
  /** What the server holds, as it was sent. */
  const saved = useRef('');
  const last = useRef<Promise<unknown>>(Promise.resolve());
  const request = useRequest(props);
  const hasChanged = () => JSON.stringify(body()) !== saved.current;
  /** After the payment only the day can be missing at the server. */
  const reasons = (message: string) =>
    screen.newest().isPay === 'Paid!' ? unsavedDay(day, flow) : message.split('\n');

  const saveNow = async (check?: Check) => {
    await settle();
    // A code or a link that was shown earlier can be paid at any time. What was paid for stays.
    if (screen.newest().isPay !== 'Paid!' && (check || hasChanged())) {
      const [plan, correct] = await Promise.all([askPlan(item.quo_num, flow, item.type_insure), check?.()]);
      if (!plan.success) return plan;
      if (plan.result.status === PAID) {
        reopen();
        return refused(`${PAID_ALREADY}\nระบบจึงแสดงรายการตามที่ชำระไว้`);
      }
      const obstacle = await correct?.();
      if (obstacle) return refused(obstacle);
    }
    if (!hasChanged()) return held;
    const sent = body();
    // Without an answer nobody knows which choices the server holds.
    saved.current = '';
    const answer = await POST(getServiceURL('save', flow ?? '') ?? SAVE_PAYMENT_TRAN, sent);
    if (answer.success) saved.current = JSON.stringify(sent);
    return answer;
  };

  /** One save after the other. */
  const saveNext = (check?: Check): Promise<ResponseEnvelope> => {
    const next = () => saveNow(check);
    const saving = last.current.then(next, next);
    last.current = saving;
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
        tell(message) {
          screen.set({confirmPayment: false});
          openWarnings(reasons(message));
        },
      }),

    /** The same for the part that takes the money: it gets the message. After the payment it goes on all the same. */
    async onUpdate() {
      const answer = await saveNext().catch((failure) => failure);
      if (answer.success) return undefined;
      const message = messageOf(answer);
      if (screen.newest().isPay === 'Paid!') openWarnings(reasons(message));
      return message;
    },
  };
}
