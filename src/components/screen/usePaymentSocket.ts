import {socketManager} from '@/core/net/socketManager';
import type {PaymentSocketEvent} from '@/core/records/payment';
import {useOnReturn} from './useOnReturn';
import {useSocketEvents} from './useSocketEvents';

/** The socket for payment events, and the number of its listeners. */
const paymentSocket = {socket: socketManager.getSocket(), listeners: 0};

/**
 * Opens the socket for payment events, unless it is already open, and counts the caller as a listener. Returns a
 * function that removes this listener. The socket is closed when no listeners are left.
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
 * Listens for events about payments and signatures while the screen is in view. The server sends each event only once,
 * so events are lost while the user is on another screen, in another app or offline. For this reason, `fetchPayment` is
 * called whenever the user returns or the socket connects.
 */
export function usePaymentSocket(
  fetchPayment: () => unknown,
  handlers: Record<string, (event?: PaymentSocketEvent) => unknown>,
) {
  useOnReturn(fetchPayment);
  useSocketEvents({connect: fetchPayment, ...handlers}, openPaymentSocket);
}
