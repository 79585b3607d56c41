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
 * Returns the options that authenticate a socket. Browsers can't set the headers of a WebSocket, so they send the token
 * in the `auth` record.
 */
export function socketOptions(token: string | null): SocketOptions {
  const transports = ['websocket'];
  return Platform.OS === 'web'
    ? {transports, auth: {token: token ?? ''}}
    : {transports, extraHeaders: {Authorization: token ?? ''}};
}

/** Opens a socket to the host of the main API, independent of `managedSocket`. The caller has to close it. */
export function ConnectSocket(token = sessionStore.returnToken): Socket {
  const origin = settings.mainApi.split('/').slice(0, 3).join('/');
  return io(origin, {...socketOptions(token), forceNew: true});
}
