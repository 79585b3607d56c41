import {openFlashMessage} from '@/core/alert/dropDownHolder';
import type {ResponseEnvelope} from '@/core/types/records';
import type {ScreenProps} from './screenWrapper';
import {useRequest} from './useRequest';

interface PaymentCheck<T> {
  fetchPayment: () => Promise<ResponseEnvelope<T>>;
  /**
   * Handles the payment data from the server. Returns `true` if the payment was received, or if the handler has told
   * the user why no payment is needed.
   */
  handlePayment: (result: T) => boolean;
  /** Shown if `handlePayment` returns `false`. */
  unpaidMessage?: string;
}

/**
 * Returns a function for a button that checks whether a payment was received. The button is needed because the app
 * misses the event of a payment while its socket is disconnected.
 */
export function useCheckPayment<T>(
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
