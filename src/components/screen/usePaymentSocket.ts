import {socketManager} from '@/core/net/socketManager';
import type {PaymentSocketEvent} from '@/core/records/payment';
import {useOnReturn} from './useOnReturn';
import {useSocketEvents} from './useSocketEvents';

/** The socket of the payment notices, and how many listen to it. */
const paymentSocket = {socket: socketManager.getSocket(), listeners: 0};

/** Opens the payment notices, unless they are open. The last who listens closes them. */
export function openPaymentSocket() {
  socketManager.ensureSocket('/payment');
  paymentSocket.socket = socketManager.getSocket();
  paymentSocket.listeners++;
  return () => {
    paymentSocket.listeners--;
    // The screen that comes may have opened a socket of its own before this one leaves.
    if (!paymentSocket.listeners && socketManager.getSocket() === paymentSocket.socket) socketManager.disconnect();
  };
}

/**
 * Listens to the notices of payments as long as the screen is in view. The server tells each once, and nobody hears it
 * behind another screen, in another app or without a line: whenever the user or the line is back, `read` asks what came
 * in between.
 */
export function usePaymentSocket(
  fetchPayment: () => unknown,
  handlers: Record<string, (event?: PaymentSocketEvent) => unknown>,
) {
  useOnReturn(fetchPayment);
  useSocketEvents({connect: fetchPayment, ...handlers}, openPaymentSocket);
}
