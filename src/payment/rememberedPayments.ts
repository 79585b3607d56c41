import type {NoticedPayment, SelfPayMethod} from '@/core/records/payment';
import {getBegunJob} from '@/core/session/begunJob';
import {keyValueStore} from '@/platform/keyValueStore';

const storageKey = (quo_num: string) => `${quo_num}-paidOtherwise`;

/**
 * Whether this sale was paid as a notice says that names no quotation, once its plan says that it is paid. Those of cards
 * name none: the card was to be charged online for it, then.
 */
export const wasCardLinkRequested = (way: SelfPayMethod, quo_num: string) =>
  way === 'card' && Boolean(getBegunJob(quo_num).payment.asked.card);

/**
 * How customers have paid sales for which something else may have been chosen since. Only a notice tells that, once, and
 * never the plan: so it is on the device, and outlasts the app.
 */
export const rememberedPayments = {
  async read(quo_num: string): Promise<NoticedPayment | undefined> {
    const stored = await keyValueStore.read(storageKey(quo_num)).catch(() => null);
    return stored ? JSON.parse(stored) : undefined;
  },
  persist: (quo_num: string, payment: NoticedPayment) =>
    keyValueStore.write(storageKey(quo_num), JSON.stringify(payment)).catch(() => {}),
  forget: (quo_num: string) => keyValueStore.remove(storageKey(quo_num)).catch(() => {}),
};
