import type {DetectedPayment, SelfPayMethod} from '@/core/records/payment';
import {getOrCreateBegunJob} from '@/core/session/begunJob';
import {keyValueStore} from '@/platform/keyValueStore';

const storageKey = (quo_num: string) => `${quo_num}-paidOtherwise`;

/** Whether this device has requested an online card payment for the sale. `false` if `method` isn't "card". */
export const wasCardLinkRequested = (method: SelfPayMethod, quo_num: string) =>
  method === 'card' && Boolean(getOrCreateBegunJob(quo_num).payment.asked.card);

/**
 * Storage on the device for how customers have paid, which may differ from the last selected payment method or amount.
 * The app can't fetch this later, as the server only reports the payment method in a single event.
 */
export const rememberedPayments = {
  async read(quo_num: string): Promise<DetectedPayment | undefined> {
    const stored = await keyValueStore.read(storageKey(quo_num)).catch(() => null);
    return stored ? JSON.parse(stored) : undefined;
  },
  persist: (quo_num: string, payment: DetectedPayment) =>
    keyValueStore.write(storageKey(quo_num), JSON.stringify(payment)).catch(() => {}),
  forget: (quo_num: string) => keyValueStore.remove(storageKey(quo_num)).catch(() => {}),
};
