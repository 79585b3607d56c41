import type {Socket} from 'socket.io-client';

/**
 * The socket that `socketManager` manages, and the token with which it was connected. Modules that are needed at
 * start-up can import this file, as it doesn't load the socket library.
 */
export const managedSocket: {current: Socket | null; token: string | null} = {current: null, token: null};

/** Reconnects a socket with a new token, after the user has signed in again. The socket keeps its listeners. */
export function renewSocket(socket: Socket, token: string) {
  socket.io.opts.extraHeaders = {Authorization: token};
  socket.disconnect().connect();
}

/** Reconnects the socket in `managedSocket` with a new token, unless it already uses that token. */
export function renewManagedSocket(token: string) {
  if (!managedSocket.current || managedSocket.token === token) return;
  managedSocket.token = token;
  renewSocket(managedSocket.current, token);
}

/** Closes the socket, even if it is still connecting. Its listeners are lost. */
export function closeManagedSocket() {
  managedSocket.current?.disconnect();
  managedSocket.current = null;
}
