import {openFlashMessage} from '@/core/alert/dropDownHolder';
import type {ResponseEnvelope} from '@/core/types/records';
import type {ScreenProps} from './screenWrapper';
import {useRequest} from './useRequest';

interface PaymentCheck<T> {
  ask: () => Promise<ResponseEnvelope<T>>;
  /** Takes what the server holds; gives whether the money has come, or the user knows why none will. */
  take: (result: T) => boolean;
  /** What is told when it hasn't. */
  unpaid?: string;
}

/** Asks after a payment for a user who doesn't want to wait for its notice: without the chat server none comes. */
export function usePaymentCheck<T>(
  card: Pick<ScreenProps, 'openLoading' | 'closeLoading'>,
  {ask, take, unpaid = 'ยังไม่ได้รับการชำระเงินผ่าน QR Code'}: PaymentCheck<T>,
) {
  const look = useRequest(card);
  return () =>
    look(ask, (result) => take(result) || openFlashMessage({type: 'warn', header: unpaid}), {
      loading: 'กำลังตรวจสอบการชำระเงิน',
    });
}
