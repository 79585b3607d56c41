import {Manager} from 'socket.io-client';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {closeHeldSocket, heldSocket} from './heldSocket';
import {socketOptions} from './socket';

type Handler = (payload: OpenRecord) => void;

/** The namespace of the socket in `heldSocket`. */
let heldNamespace = '';

/**
 * Manages the socket in `heldSocket`, which serves either the chat or events about payments and signatures. Listeners
 * belong to the socket to which they were added, so a new socket has none. Without a socket, `send`, `setEvent` and
 * `unSetEvent` do nothing.
 */
export const socketManager = {
  /** Closes the held socket and opens a new one for a namespace: "/groupChat" or "/payment". */
  initSocket(namespace: string) {
    closeHeldSocket();
    heldNamespace = namespace;
    heldSocket.token = sessionStore.returnToken;
    const {auth, ...options} = socketOptions(heldSocket.token);
    heldSocket.current = new Manager(settings.chatServer, {...options, autoConnect: true}).socket(namespace, {auth});
  },

  /**
   * Opens a socket for a namespace, unless the held socket already has this namespace and the current token, and is
   * connected or connecting.
   */
  ensureSocket(namespace: string) {
    const isOwn = heldNamespace === namespace && heldSocket.token === sessionStore.returnToken;
    if (!heldSocket.current?.active || !isOwn) this.initSocket(namespace);
  },

  getSocket: () => heldSocket.current,
  disconnect: closeHeldSocket,
  send: (event: string, payload: OpenRecord) => void heldSocket.current?.emit(event, payload),
  setEvent: (event: string, handler: Handler) => void heldSocket.current?.on(event, handler),

  /** Removes one handler of an event, or all of them if none is specified. */
  unSetEvent(event: string, handler?: Handler) {
    const socket = heldSocket.current;
    if (!handler) socket?.off(event);
    else while (socket?.listeners(event).includes(handler)) socket.off(event, handler);
  },
};
