import {socketManager} from '@/core/net/socketManager';
import type {PaymentSocketEvent} from '@/core/records/payment';
import {useOnReturn} from './useOnReturn';
import {useSocketEventsWhileFocused} from './useSocketEvents';

/** The socket for payment events, and the number of its listeners. */
const paymentSocket = {socket: socketManager.getSocket(), listeners: 0};

/**
 * Opens the socket for payment events, unless it is already open. Returns a function that releases the socket, which is
 * closed once all callers have released it.
 */
export function openPaymentSocket() {
  socketManager.ensureSocket('/payment');
  paymentSocket.socket = socketManager.getSocket();
  paymentSocket.listeners++;
  return () => {
    paymentSocket.listeners--;
    // The next screen may already have replaced the socket by its own, which has to stay open.
    if (!paymentSocket.listeners && socketManager.getSocket() === paymentSocket.socket) socketManager.disconnect();
  };
}

/**
 * Listens for events about payments and signatures while the screen is in view. Also calls `fetchPayment` whenever the
 * user returns or the socket connects, as the server doesn't repeat events that the app has missed.
 */
export function usePaymentSocket(
  fetchPayment: () => unknown,
  handlers: Record<string, (event?: PaymentSocketEvent) => unknown>,
) {
  useOnReturn(fetchPayment);
  useSocketEventsWhileFocused({connect: fetchPayment, ...handlers}, openPaymentSocket);
}
