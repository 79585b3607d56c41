import {useEffect} from 'react';
import {socketManager} from '@/core/net/socketManager';
import type {PaymentSocketEvent} from '@/core/records/payment';
import {useSocketEvents} from './useSocketEvents';

/** Listens to the notices of payments as long as the screen is there. It takes the place of any other socket. */
export function usePaymentSocket(handlers: Record<string, (event?: PaymentSocketEvent) => void>) {
  useSocketEvents(handlers, () => socketManager.initSocket('/payment'));
  useEffect(() => {
    const own = socketManager.getSocket();
    return () => {
      if (socketManager.getSocket() === own) socketManager.disconnect();
    };
  }, []);
}
