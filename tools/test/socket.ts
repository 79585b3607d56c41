import {act} from '@testing-library/react-native';
import {managedSocket} from '@/core/net/managedSocket';
import type {OpenRecord} from '@/core/types/records';

type Handler = (payload: OpenRecord) => void;

/** A fake socket, for which the test acts as the server. */
class TestSocket {
  connected = false;
  /** ID of the current connection. Each new connection has another one. */
  id = '';
  /** Whether the socket reconnects by itself. */
  active = true;
  sent: [event: string, payload: OpenRecord][] = [];
  handlers: [event: string, handler: Handler][] = [];
  constructor(readonly namespace: string) {}
  on = (event: string, handler: Handler) => this.handlers.push([event, handler]);
  off = (event: string, handler: Handler) => {
    this.handlers = this.handlers.filter((each) => each[0] !== event || each[1] !== handler);
  };
  listeners = (event: string) => this.handlers.filter((each) => each[0] === event).map(([, handler]) => handler);
  emit = (event: string, payload: OpenRecord) => this.sent.push([event, payload]);
  disconnect = () => {};
}

/** A mock of the socket library: `jest.mock('socket.io-client', () => require('@test/socket').sockets)`. */
export const sockets = {
  Manager: class {
    socket = (namespace: string) => new TestSocket(namespace);
  },
};

/** Returns the socket that the app currently uses. */
export const socket = () => managedSocket.current as unknown as TestSocket;

/** Sends an event from the server to the app. */
export const comes = (event: string, payload: OpenRecord = {}) =>
  act(async () => {
    for (const handler of socket().listeners(event)) handler(payload);
  });
