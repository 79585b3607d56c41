import {useRef} from 'react';
import {getServiceURL} from '@/core/lib/jobs/servicePickers';
import {SAVE_PAYMENT_TRAN} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {OpenRecord, ResponseEnvelope} from '@/core/types/records';
import {askPlan, PAID} from '../askPlan';

interface Choices {
  /** The quotation, as the screen got it. */
  item: OpenRecord;
  /** Line of insurance; motor when missing. */
  flow?: string;
  /** Ends when the amounts fit the choices. */
  settle(): Promise<void> | undefined;
  /** What the server gets to keep. */
  choices(): OpenRecord;
  /** Whether the screen knows of a payment that was made or is awaited. */
  isPaid(): boolean;
  /** The customer has paid meanwhile, for what the server holds. Loads the quotation anew. */
  reopen(): void;
}

/** Gives the message when a sale can't be paid as it is. */
type FindObstacle = () => Promise<string | undefined>;

const held: ResponseEnvelope = {success: true, message: '', result: {}};
const refused = (message: string): ResponseEnvelope => ({...held, success: false, message});

const PAID_BEFORE = 'ใบเสนอราคานี้ชำระเงินแล้ว\nระบบจึงแสดงรายการตามที่ชำระไว้';

/** Has the server hold a payment's choices as the screen shows them. */
export function useSavedChoices({item, flow, settle, choices, isPaid, reopen}: Choices) {
  /** What the server holds, as it was sent. */
  const saved = useRef('');
  const last = useRef<Promise<unknown>>(Promise.resolve());
  const hasChanged = () => JSON.stringify(choices()) !== saved.current;

  const saveNow = async (findObstacle?: FindObstacle) => {
    await settle();
    // A code or a link that was shown earlier can be paid at any time. What was paid for stays.
    if (!isPaid() && (findObstacle || hasChanged())) {
      const plan = await askPlan(item.quo_num, flow, item.type_insure);
      if (!plan.success) return plan;
      if (plan.result.status === PAID) {
        reopen();
        return refused(PAID_BEFORE);
      }
      const obstacle = await findObstacle?.();
      if (obstacle) return refused(obstacle);
    }
    if (!hasChanged()) return held;
    const body = choices();
    // Without an answer nobody knows which choices the server holds.
    saved.current = '';
    const answer = await POST(getServiceURL('save', flow ?? '') ?? SAVE_PAYMENT_TRAN, body);
    if (answer.success) saved.current = JSON.stringify(body);
    return answer;
  };

  return {
    /** The choices came from the server. */
    hold() {
      saved.current = JSON.stringify(choices());
    },

    /**
     * Saves the choices unless the server holds them, one save after the other.
     * @param findObstacle looks at an unpaid sale before the money is taken
     */
    save(findObstacle?: FindObstacle): Promise<ResponseEnvelope> {
      const next = () => saveNow(findObstacle);
      const saving = last.current.then(next, next);
      last.current = saving;
      return saving;
    },
  };
}
