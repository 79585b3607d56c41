import {Platform} from 'react-native';
import {io, type Socket} from 'socket.io-client';
import {settings} from '@/core/config';
import {sessionStore} from '@/core/session/sessionStore';

/**
 * How a socket says who it belongs to. A browser cannot set headers on a websocket, so there the token
 * travels in the connection's own `auth` record; never in the address.
 */
export const socketOptions = (token: string | null) => ({
  transports: ['websocket'],
  ...(Platform.OS === 'web' ? {auth: {token: token ?? ''}} : {extraHeaders: {Authorization: token ?? ''}}),
});

/** Opens a connection of its own to the main API's host. The caller closes it. */
export function ConnectSocket(token = sessionStore.returnToken): Socket {
  const origin = settings.mainApi.split('/').slice(0, 3).join('/');
  return io(origin, {...socketOptions(token), forceNew: true});
}
