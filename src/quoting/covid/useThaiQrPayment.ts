import {useEffect, useRef} from 'react';
import {useRequest} from '@/components/screen/useRequest';
import {useReturn} from '@/components/screen/useReturn';
import {PAID} from '@/core/lib/jobs/status';
import {GET_DETAIL_PLAN_COVID} from '@/core/net/endpoints';
import {GET} from '@/core/net/request';
import {ConnectSocket} from '@/core/net/socket';
import type {PaymentSocketEvent} from '@/core/records/payment';

interface Awaited {
  /** Empty as long as nothing is saved. */
  quo_num: string;
  isPaid: boolean;
  /** The server has told it. */
  onNotice: () => void;
  /** The quotation says so. */
  onFound: () => void;
}

/**
 * Learns that the customer has paid by Thai QR. The server tells it once, and no app that sleeps or is offline hears it:
 * the quotation is read again when the user comes back and when the line does.
 */
export function useThaiQrPayment(awaited: Awaited) {
  const {quo_num, isPaid, onNotice, onFound} = awaited;
  const look = useRequest();
  const readQuotation = async () => {
    if (!quo_num || isPaid) return;
    const ask = () => GET(GET_DETAIL_PLAN_COVID(quo_num));
    await look(ask, ({status}) => status === PAID && onFound(), {refused: '', failed: '', isUrgent: true});
  };
  useReturn(readQuotation);

  const handlers = {
    connect: readQuotation,
    ThaiQRnotification: (event?: PaymentSocketEvent) => {
      if (quo_num && !isPaid && event?.quo_num === quo_num) onNotice();
    },
  };
  const newest = useRef(handlers);
  newest.current = handlers;
  useEffect(() => {
    const socket = ConnectSocket();
    socket.on('connect', () => newest.current.connect());
    socket.on('ThaiQRnotification', (event) => newest.current.ThaiQRnotification(event));
    return () => {
      socket.disconnect();
    };
  }, []);
}
