import {socketManager} from '@/core/net/socketManager';
import type {PaymentSocketEvent} from '@/core/records/payment';
import {useReturn} from './useReturn';
import {useSocketEvents} from './useSocketEvents';

/**
 * Listens to the notices of payments as long as the screen is in view. The server tells each once, and nobody hears it
 * behind another screen, in another app or without a line: whenever the user or the line is back, `read` asks what came
 * in between.
 */
export function usePaymentSocket(
  read: () => unknown,
  handlers: Record<string, (event?: PaymentSocketEvent) => unknown>,
) {
  useReturn(read);
  useSocketEvents({connect: read, ...handlers}, () => {
    socketManager.initSocket('/payment');
    const own = socketManager.getSocket();
    return () => {
      // The screen that comes may have opened its own before this one leaves.
      if (socketManager.getSocket() === own) socketManager.disconnect();
    };
  });
}
