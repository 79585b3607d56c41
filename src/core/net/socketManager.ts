import {Manager} from 'socket.io-client';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';
import type {OpenRecord} from '@/core/types/records';
import {closeHeldSocket, heldSocket} from './heldSocket';
import {socketOptions} from './socket';

type Handler = (payload: OpenRecord) => void;

/** The namespace of the held socket. */
let heldNamespace = '';

/**
 * Holds the app's one socket: the chat, or the payment notices. Listeners belong to the socket to which
 * they were added; the next one starts with none. Without a socket every call does nothing.
 */
export const socketManager = {
  /** Opens a namespace, "/groupChat" or "/payment", in place of whatever is held. */
  initSocket(namespace: string) {
    closeHeldSocket();
    heldNamespace = namespace;
    heldSocket.token = sessionStore.returnToken;
    const {auth, ...options} = socketOptions(heldSocket.token);
    heldSocket.current = new Manager(settings.chatServer, {...options, autoConnect: true}).socket(namespace, {auth});
  },

  /** Keeps the held socket when it is this user's own to the namespace, and would come back after a broken line. */
  ensureSocket(namespace: string) {
    const isOwn = heldNamespace === namespace && heldSocket.token === sessionStore.returnToken;
    if (!heldSocket.current?.active || !isOwn) this.initSocket(namespace);
  },

  getSocket: () => heldSocket.current,
  disconnect: closeHeldSocket,
  send: (event: string, payload: OpenRecord) => void heldSocket.current?.emit(event, payload),
  setEvent: (event: string, handler: Handler) => void heldSocket.current?.on(event, handler),

  /** Removes one handler of an event, or all of them when none is given. */
  unSetEvent(event: string, handler?: Handler) {
    const socket = heldSocket.current;
    if (!handler) socket?.off(event);
    else while (socket?.listeners(event).includes(handler)) socket.off(event, handler);
  },
};
