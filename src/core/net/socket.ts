import {Platform} from 'react-native';
import {io, type Socket} from 'socket.io-client';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';

/**
 * Returns the options that authenticate a socket. Browsers can't set the headers of a WebSocket, so they connect by HTTP
 * requests (polling) first, and then switch to a WebSocket.
 */
export const socketOptions = (token: string | null) => ({
  transports: Platform.OS === 'web' ? ['polling', 'websocket'] : ['websocket'],
  extraHeaders: {Authorization: token ?? ''},
});

/** Opens a socket to the host of the main API, independent of `managedSocket`. The caller has to close it. */
export function ConnectSocket(token = sessionStore.returnToken): Socket {
  const origin = settings.mainApi.split('/').slice(0, 3).join('/');
  return io(origin, {...socketOptions(token), forceNew: true});
}
