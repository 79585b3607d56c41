import {useFocusEffect} from '@react-navigation/native';
import {type EffectCallback, useCallback, useEffect, useEffectEvent, useRef} from 'react';
import {socketManager} from '@/core/net/socketManager';
import type {OpenRecord} from '@/core/types/records';

type Handlers = Record<string, (payload: OpenRecord) => unknown>;

/**
 * Returns an effect that opens the socket and listens for the events in `handlers`. Its cleanup function stops
 * listening, and calls the function that `openSocket` has returned.
 */
function useListeners(handlers: Handlers, openSocket: EffectCallback) {
  const openLatest = useEffectEvent(openSocket);
  const listEvents = useEffectEvent(() => Object.keys(handlers));
  const onEvent = useEffectEvent((event: string, payload: OpenRecord) => handlers[event](payload));

  return useCallback(() => {
    const closeSocket = openLatest();
    const listeners = listEvents().map((event) => {
      const handler = (payload: OpenRecord) => onEvent(event, payload);
      socketManager.setEvent(event, handler);
      return [event, handler] as const;
    });
    return () => {
      for (const [event, handler] of listeners) socketManager.unSetEvent(event, handler);
      closeSocket?.();
    };
  }, []);
}

/**
 * Listens for socket events while the screen is in view. `openSocket` is called each time the screen gains focus, as
 * another screen may have replaced the socket. It can return a function, which is called when the screen loses focus.
 */
export function useSocketEventsWhileFocused(handlers: Handlers, openSocket: EffectCallback) {
  useFocusEffect(useListeners(handlers, openSocket));
}

/**
 * Like `useSocketEventsWhileFocused`, but keeps listening while another screen covers this one, unless that screen
 * opens a different socket.
 */
export function useSocketEventsEvenIfCovered(handlers: Handlers, openSocket: EffectCallback) {
  const listen = useListeners(handlers, openSocket);
  const stopListening = useRef<() => void>(undefined);
  useFocusEffect(
    useCallback(() => {
      const stopPrevious = stopListening.current;
      stopListening.current = listen();
      stopPrevious?.();
    }, [listen]),
  );
  useEffect(() => () => stopListening.current?.(), []);
}
