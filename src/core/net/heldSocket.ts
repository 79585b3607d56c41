import type {Socket} from 'socket.io-client';

/**
 * The one socket that the app holds, and the token that it shows. It stands apart from the socket library, which loads
 * later.
 */
export const heldSocket: {current: Socket | null; token: string | null} = {current: null, token: null};

/**
 * Connects a socket anew, with the token that its user has got in another window of the browser: one that the server has
 * refused doesn't come back by itself. Its listeners stay.
 */
export function renewSocket(socket: Socket, token: string) {
  socket.auth = {token};
  socket.disconnect().connect();
}

/** The same with the held one, unless it shows that token already. */
export function renewHeldSocket(token: string) {
  if (!heldSocket.current || heldSocket.token === token) return;
  heldSocket.token = token;
  renewSocket(heldSocket.current, token);
}

/** Closes the held socket, also while it is still connecting, and with it all its listeners. */
export function closeHeldSocket() {
  heldSocket.current?.disconnect();
  heldSocket.current = null;
}
