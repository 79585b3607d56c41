import {Platform} from 'react-native';
import {io, type Socket} from 'socket.io-client';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';

interface SocketOptions {
  transports: string[];
  extraHeaders?: Record<string, string>;
  auth?: Record<string, string>;
}

/**
 * How a socket says who it belongs to. A browser cannot set headers on a websocket, so there the token
 * travels in the connection's own `auth` record; never in the address.
 */
export function socketOptions(token: string | null): SocketOptions {
  const transports = ['websocket'];
  return Platform.OS === 'web'
    ? {transports, auth: {token: token ?? ''}}
    : {transports, extraHeaders: {Authorization: token ?? ''}};
}

/** Opens a connection of its own to the main API's host. The caller closes it. */
export function ConnectSocket(token = sessionStore.returnToken): Socket {
  const origin = settings.mainApi.split('/').slice(0, 3).join('/');
  return io(origin, {...socketOptions(token), forceNew: true});
}
