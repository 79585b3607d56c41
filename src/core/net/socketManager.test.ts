/** @jest-environment node */
import {createServer} from 'node:http';
import type {AddressInfo} from 'node:net';
import {Server} from 'socket.io';
import {sessionStore} from '@/core/session/sessionStore';
import {renewManagedSocket} from './managedSocket';
import {socketManager} from './socketManager';

// Starts empty because the server's port isn't known yet. `initSocket` reads `settings.chatServer`
// at each call, so filling it in `beforeAll` is early enough.
jest.mock('@/core/config', () => ({settings: {}}));

const http = createServer();
const server = new Server(http);
const tokens: unknown[] = [];
const closed: string[] = [];

beforeAll(async () => {
  for (const name of ['/groupChat', '/payment'])
    server.of(name).on('connection', (socket) => {
      tokens.push(socket.handshake.headers.authorization);
      socket.on('Echo', (payload) => socket.emit('Echo', payload));
      socket.on('disconnect', () => closed.push(name));
    });
  await new Promise<void>((ready) => http.listen(0, ready));
  jest.requireMock('@/core/config').settings.chatServer = `http://127.0.0.1:${(http.address() as AddressInfo).port}`;
});
afterAll(() => {
  socketManager.disconnect();
  server.close();
});

/**
 * Needs a current socket: without one, `setEvent` does nothing and the promise never settles. The
 * listener stays on the socket afterwards, but later events can't change a settled promise.
 */
const nextEvent = (event: string) => new Promise<unknown>((done) => socketManager.setEvent(event, done));

test('removes only the given event handler, and keeps only one socket open', async () => {
  sessionStore.set({access_token: 'T'});
  socketManager.initSocket('/groupChat');
  const removedHandler = jest.fn();
  const remainingHandler = jest.fn();
  socketManager.setEvent('Echo', removedHandler);
  socketManager.setEvent('Echo', removedHandler);
  socketManager.setEvent('Echo', remainingHandler);
  // The handler was added twice, and `off` takes away one registration per call, so `unSetEvent`
  // has to repeat it until the handler is gone.
  socketManager.unSetEvent('Echo', removedHandler);
  socketManager.send('Echo', {roomId: '1'});
  await expect(nextEvent('Echo')).resolves.toEqual({roomId: '1'});
  expect(tokens).toEqual(['T']);
  expect(remainingHandler).toHaveBeenCalledTimes(1);
  expect(removedHandler).not.toHaveBeenCalled();

  socketManager.initSocket('/payment');
  socketManager.send('Echo', {quo_num: 'Q'});
  await expect(nextEvent('Echo')).resolves.toEqual({quo_num: 'Q'});
  expect(closed).toEqual(['/groupChat']);
});

test('keeps the socket for a new token, and replaces it for another user', async () => {
  socketManager.initSocket('/groupChat');
  const kept = socketManager.getSocket();
  const isKeptFor = (namespace: string) => {
    socketManager.ensureSocket(namespace);
    return socketManager.getSocket() === kept;
  };
  expect(isKeptFor('/groupChat')).toBe(true);
  sessionStore.set({access_token: 'T2'});
  renewManagedSocket('T2');
  expect(isKeptFor('/groupChat')).toBe(true);
  // The answer proves that the server has accepted the connection, so the last entry in `tokens`
  // belongs to the handshake after the renewal.
  socketManager.send('Echo', {});
  await nextEvent('Echo');
  expect(tokens.at(-1)).toBe('T2');
  // Only the store changes here. `managedSocket.token` is still "T2", so `ensureSocket` finds a
  // difference and opens a new socket.
  sessionStore.set({access_token: 'U'});
  expect(isKeptFor('/groupChat')).toBe(false);
  expect(kept?.active).toBe(false);
});

test('closes a socket that is still connecting', () => {
  socketManager.initSocket('/groupChat');
  const connecting = socketManager.getSocket();
  // Runs in the same tick as `initSocket`, before a connection can exist. `active` is already true
  // while a socket is connecting, so false shows that the attempt was given up.
  socketManager.disconnect();
  expect(connecting?.active).toBe(false);
  expect(socketManager.getSocket()).toBeNull();
  expect(() => socketManager.send('Echo', {})).not.toThrow();
});
