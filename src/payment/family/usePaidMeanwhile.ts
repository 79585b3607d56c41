import {useNavigation} from '@react-navigation/native';
import {openPaymentNotices} from '@/components/screen/usePaymentSocket';
import {useLastingSocketEvents} from '@/components/screen/useSocketEvents';
import type {OwnWay, PaymentSocketEvent} from '@/core/records/payment';
import {begunJob} from '@/core/session/begunJob';
import {noticedPayments} from '../noticedPayment';

/**
 * Hears that the customer pays, by a QR code or on a page that was opened before, while no part is in view that takes the
 * money and hears it itself. Then `read` asks for the plan.
 */
export function usePaidMeanwhile(quo_num: string, isTaking: () => boolean, read: () => unknown) {
  const navigation = useNavigation();
  const hear = (way: OwnWay) => async (event?: PaymentSocketEvent) => {
    if (event?.quo_num !== quo_num || (isTaking() && navigation.isFocused())) return;
    await noticedPayments.keep(quo_num, {way, asked: begunJob(quo_num).payment.asked[way]});
    await read();
  };
  useLastingSocketEvents({ThaiQRnotification: hear('qr'), CreditCardSuccess: hear('card')}, openPaymentNotices);
}
