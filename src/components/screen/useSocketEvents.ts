import {useFocusEffect} from '@react-navigation/native';
import {type EffectCallback, useCallback, useEffect, useEffectEvent, useRef} from 'react';
import {socketManager} from '@/core/net/socketManager';
import type {OpenRecord} from '@/core/types/records';

type Handlers = Record<string, (payload: OpenRecord) => unknown>;

/**
 * Returns an effect that opens the socket with `start` and registers the handlers. Events always call the latest
 * handlers. The effect's cleanup function removes them, and calls the cleanup function that `start` has returned.
 */
function useListeners(handlers: Handlers, start: EffectCallback) {
  const onStart = useEffectEvent(start);
  const names = useEffectEvent(() => Object.keys(handlers));
  const onEvent = useEffectEvent((event: string, payload: OpenRecord) => handlers[event](payload));

  return useCallback(() => {
    const end = onStart();
    const own = names().map((event) => {
      const handler = (payload: OpenRecord) => onEvent(event, payload);
      socketManager.setEvent(event, handler);
      return [event, handler] as const;
    });
    return () => {
      for (const [event, handler] of own) socketManager.unSetEvent(event, handler);
      end?.();
    };
  }, []);
}

/**
 * Listens for socket events while the screen is in view. `start` is called each time the screen gains focus, and has to
 * open the socket, as another screen may have replaced it. The function that `start` returns is called when the screen
 * loses focus.
 */
export function useSocketEvents(handlers: Handlers, start: EffectCallback) {
  useFocusEffect(useListeners(handlers, start));
}

/**
 * Like `useSocketEvents`, but keeps listening while another screen covers this one, unless that screen opens a
 * different socket.
 */
export function usePersistentSocketEvents(handlers: Handlers, start: EffectCallback) {
  const listen = useListeners(handlers, start);
  const end = useRef<() => void>(undefined);
  useFocusEffect(
    useCallback(() => {
      const before = end.current;
      end.current = listen();
      before?.();
    }, [listen]),
  );
  useEffect(() => () => end.current?.(), []);
}
