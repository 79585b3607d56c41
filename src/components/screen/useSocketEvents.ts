import {useFocusEffect} from '@react-navigation/native';
import {type EffectCallback, useCallback, useEffect, useEffectEvent, useRef} from 'react';
import {socketManager} from '@/core/net/socketManager';
import type {OpenRecord} from '@/core/types/records';

type Handlers = Record<string, (payload: OpenRecord) => unknown>;

/** Opens the socket by `start` and has the handlers listen, always the newest ones. Gives what ends both. */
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
 * The app's one socket belongs to the screen in view. Whenever this one comes into view, `start` opens the socket, and
 * until it is left or covered the handlers listen. What `start` returns ends it. Handlers of others stay.
 */
export function useSocketEvents(handlers: Handlers, start: EffectCallback) {
  useFocusEffect(useListeners(handlers, start));
}

/** The same until the screen is left for good: also behind another one, unless that needs the socket for itself. */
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
