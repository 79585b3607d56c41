import type {NoticedPayment, SelfPayMethod} from '@/core/records/payment';
import {getBegunJob} from '@/core/session/begunJob';
import {keyValueStore} from '@/platform/keyValueStore';

const storageKey = (quo_num: string) => `${quo_num}-paidOtherwise`;

/**
 * Whether an online card payment was requested for this sale. If it was, and the sale is now paid, a payment event
 * without a quotation number was about this sale.
 */
export const wasCardLinkRequested = (way: SelfPayMethod, quo_num: string) =>
  way === 'card' && Boolean(getBegunJob(quo_num).payment.asked.card);

/**
 * How customers have paid, for sales whose payment method or amount may have been changed since. Only an event says so,
 * once, and never the plan, so this is stored on the device and survives a restart.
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
