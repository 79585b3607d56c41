import {reaction} from 'mobx';
import {useEffect, useEffectEvent} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useCheckPayment} from '@/components/screen/useCheckPayment';
import {useOnReturn} from '@/components/screen/useOnReturn';
import {useRequest} from '@/components/screen/useRequest';
import {isSubmittedStatus, PAID} from '@/core/lib/jobs/status';
import {GET_DETAIL_PLAN_COVID} from '@/core/net/endpoints';
import {renewSocket} from '@/core/net/managedSocket';
import {GET} from '@/core/net/request';
import {ConnectSocket} from '@/core/net/socket';
import type {SavedCovidSale} from '@/core/records/covid';
import type {PaymentSocketEvent} from '@/core/records/payment';
import {sessionStore} from '@/core/session/sessionStore';

interface AwaitedPayment {
  /** Empty until the sale has been saved. */
  quo_num: string;
  isPaid: boolean;
  /** Called when the server sends a notification of the payment. */
  onPaymentNotified: () => void;
  /** Called when the app has fetched the sale and found it paid. */
  onPaymentFound: () => void;
  /** Called with the status when the app has fetched the sale and found it ordered, from this or another device. */
  onOrderFound: (status: string) => void;
}

/**
 * Detects that the customer has paid by Thai QR code. Also fetches the sale when the user returns to the screen and
 * when the notification socket connects, as an app that is offline or in the background misses the server's
 * notification. Returns a function that checks for the payment at the user's request.
 */
export function useThaiQrPayment(props: ScreenProps, payment: AwaitedPayment) {
  const {quo_num, isPaid, onPaymentNotified, onPaymentFound, onOrderFound} = payment;
  const fetchPayment = () => GET(GET_DETAIL_PLAN_COVID(quo_num));
  const handlePayment = ({status = ''}: SavedCovidSale) => {
    const isOrdered = isSubmittedStatus(status);
    if (isOrdered) onOrderFound(status);
    else if (status === PAID) onPaymentFound();
    return isOrdered || status === PAID;
  };
  const request = useRequest();
  const checkQuietly = async () => {
    if (quo_num && !isPaid)
      await request(fetchPayment, handlePayment, {refusedMessage: '', failedMessage: '', isUrgent: true});
  };
  useOnReturn(checkQuietly);

  const onConnect = useEffectEvent(checkQuietly);
  const onPayment = useEffectEvent((event?: PaymentSocketEvent) => {
    if (quo_num && !isPaid && event?.quo_num === quo_num) onPaymentNotified();
  });
  useEffect(() => {
    const socket = ConnectSocket();
    socket.on('connect', onConnect);
    socket.on('ThaiQRnotification', onPayment);
    const stopRenewing = reaction(
      () => sessionStore.returnToken,
      (token) => token && renewSocket(socket, token),
    );
    return () => {
      stopRenewing();
      socket.disconnect();
    };
  }, []);
  return useCheckPayment(props, {fetchPayment, handlePayment});
}
