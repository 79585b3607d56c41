import {reaction} from 'mobx';
import {useEffect, useEffectEvent} from 'react';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useOnReturn} from '@/components/screen/useOnReturn';
import {usePaymentCheck} from '@/components/screen/usePaymentCheck';
import {useRequest} from '@/components/screen/useRequest';
import {isSubmittedStatus, PAID} from '@/core/lib/jobs/status';
import {GET_DETAIL_PLAN_COVID} from '@/core/net/endpoints';
import {renewSocket} from '@/core/net/heldSocket';
import {GET} from '@/core/net/request';
import {ConnectSocket} from '@/core/net/socket';
import type {SavedCovidSale} from '@/core/records/covid';
import type {PaymentSocketEvent} from '@/core/records/payment';
import {sessionStore} from '@/core/session/sessionStore';

interface AwaitedPayment {
  /** Empty as long as nothing is saved. */
  quo_num: string;
  isPaid: boolean;
  /** The server has told it. */
  onPaymentNotified: () => void;
  /** The quotation says so. */
  onPaymentFound: () => void;
  /** It has been ordered, here or on another device. */
  onOrderFound: (status: string) => void;
}

/**
 * Learns that the customer has paid by Thai QR. The server tells it once, and no app that sleeps or is offline hears it:
 * the quotation is read again when the user comes back and when the line does. The result reads it for a user who asks.
 */
export function useThaiQrPayment(props: ScreenProps, awaited: AwaitedPayment) {
  const {quo_num, isPaid, onPaymentNotified, onPaymentFound, onOrderFound} = awaited;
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
  return usePaymentCheck(props, {fetchPayment, handlePayment});
}
