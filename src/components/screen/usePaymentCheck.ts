import {openFlashMessage} from '@/core/alert/dropDownHolder';
import type {ResponseEnvelope} from '@/core/types/records';
import type {ScreenProps} from './screenWrapper';
import {useRequest} from './useRequest';

interface PaymentCheck<T> {
  fetchPayment: () => Promise<ResponseEnvelope<T>>;
  /** Takes what the server holds; gives whether the money has come, or the user knows why none will. */
  handlePayment: (result: T) => boolean;
  /** What is told when it hasn't. */
  unpaidMessage?: string;
}

/** Asks after a payment for a user who doesn't want to wait for its notice: without the chat server none comes. */
export function usePaymentCheck<T>(
  card: Pick<ScreenProps, 'openLoading' | 'closeLoading'>,
  {fetchPayment, handlePayment, unpaidMessage = 'ยังไม่ได้รับการชำระเงินผ่าน QR Code'}: PaymentCheck<T>,
) {
  const request = useRequest(card);
  return () =>
    request(
      fetchPayment,
      (result) => handlePayment(result) || openFlashMessage({type: 'warn', header: unpaidMessage}),
      {
        loadingText: 'กำลังตรวจสอบการชำระเงิน',
      },
    );
}
