import {openFlashMessage} from '@/core/alert/dropDownHolder';
import type {ResponseEnvelope} from '@/core/types/records';
import type {ScreenProps} from './screenWrapper';
import {useRequest} from './useRequest';

interface PaymentCheck<T> {
  fetchPayment: () => Promise<ResponseEnvelope<T>>;
  /**
   * Handles the payment data from the server. Returns whether the payment was received, or the user was told why none
   * is needed.
   */
  handlePayment: (result: T) => boolean;
  /** Shown if `handlePayment` returns `false`. */
  unpaidMessage?: string;
}

/**
 * Returns a function that checks for a payment at the user's request. The notification of a payment comes from the chat
 * server, and never arrives without a connection to it.
 */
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
