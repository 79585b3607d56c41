import type {Socket} from 'socket.io-client';

/** The one socket that the app holds. It stands apart from the socket library, which loads later. */
export const heldSocket: {current: Socket | null} = {current: null};

/** Closes the held socket, also while it is still connecting, and with it all its listeners. */
export function closeHeldSocket() {
  heldSocket.current?.disconnect();
  heldSocket.current = null;
}
