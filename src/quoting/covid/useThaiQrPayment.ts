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

interface Awaited {
  /** Empty as long as nothing is saved. */
  quo_num: string;
  isPaid: boolean;
  /** The server has told it. */
  onNotice: () => void;
  /** The quotation says so. */
  onFound: () => void;
  /** It has been ordered, here or on another device. */
  onHandedIn: (status: string) => void;
}

/**
 * Learns that the customer has paid by Thai QR. The server tells it once, and no app that sleeps or is offline hears it:
 * the quotation is read again when the user comes back and when the line does. The result reads it for a user who asks.
 */
export function useThaiQrPayment(props: ScreenProps, awaited: Awaited) {
  const {quo_num, isPaid, onNotice, onFound, onHandedIn} = awaited;
  const fetchPayment = () => GET(GET_DETAIL_PLAN_COVID(quo_num));
  const handlePayment = ({status = ''}: SavedCovidSale) => {
    const isOrdered = isSubmittedStatus(status);
    if (isOrdered) onHandedIn(status);
    else if (status === PAID) onFound();
    return isOrdered || status === PAID;
  };
  const look = useRequest();
  const readQuotation = async () => {
    if (quo_num && !isPaid)
      await look(fetchPayment, handlePayment, {refusedMessage: '', failedMessage: '', isUrgent: true});
  };
  useOnReturn(readQuotation);

  const onConnect = useEffectEvent(readQuotation);
  const onPayment = useEffectEvent((event?: PaymentSocketEvent) => {
    if (quo_num && !isPaid && event?.quo_num === quo_num) onNotice();
  });
  useEffect(() => {
    const socket = ConnectSocket();
    socket.on('connect', onConnect);
    socket.on('ThaiQRnotification', onPayment);
    const end = reaction(
      () => sessionStore.returnToken,
      (token) => token && renewSocket(socket, token),
    );
    return () => {
      end();
      socket.disconnect();
    };
  }, []);
  return usePaymentCheck(props, {fetchPayment, handlePayment});
}
