import {Manager} from 'socket.io-client';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {closeManagedSocket, managedSocket} from './managedSocket';
import {socketOptions} from './socket';

type Handler = (payload: OpenRecord) => void;

/** The namespace of the socket in `managedSocket`. */
let managedNamespace = '';

/**
 * Functions for the socket in `managedSocket`, which is used either for the chat or for events about payments and
 * signatures. After `initSocket`, all listeners have to be added again, as the socket is a new one. Without a socket,
 * `send`, `setEvent` and `unSetEvent` do nothing.
 */
export const socketManager = {
  /** Closes the current socket and opens a new one for a namespace: "/groupChat" or "/payment". */
  initSocket(namespace: string) {
    closeManagedSocket();
    managedNamespace = namespace;
    managedSocket.token = sessionStore.returnToken;
    managedSocket.current = new Manager(settings.chatServer, socketOptions(managedSocket.token)).socket(namespace);
  },

  /** Opens a socket for a namespace, unless one is already connected or connecting with the user's current token. */
  ensureSocket(namespace: string) {
    const isOwn = managedNamespace === namespace && managedSocket.token === sessionStore.returnToken;
    if (!managedSocket.current?.active || !isOwn) this.initSocket(namespace);
  },

  getSocket: () => managedSocket.current,
  disconnect: closeManagedSocket,
  send: (event: string, payload: OpenRecord) => void managedSocket.current?.emit(event, payload),
  setEvent: (event: string, handler: Handler) => void managedSocket.current?.on(event, handler),

  /** Removes one handler of an event, or all of them if none is specified. */
  unSetEvent(event: string, handler?: Handler) {
    const socket = managedSocket.current;
    if (!handler) socket?.off(event);
    else while (socket?.listeners(event).includes(handler)) socket.off(event, handler);
  },
};
