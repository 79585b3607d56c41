import {useFocusEffect} from '@react-navigation/native';
import {type EffectCallback, useCallback, useRef} from 'react';
import {socketManager} from '@/core/net/socketManager';
import type {OpenRecord} from '@/core/types/records';

type Handlers = Record<string, (payload: OpenRecord) => unknown>;

/**
 * The app's one socket belongs to the screen in view. Whenever this one comes into view, `start` opens the socket, and
 * until it is left or covered the handlers listen, always the newest ones. What `start` returns ends it. Handlers of
 * others stay.
 */
export function useSocketEvents(handlers: Handlers, start: EffectCallback) {
  const newest = useRef({handlers, start});
  newest.current = {handlers, start};

  useFocusEffect(
    useCallback(() => {
      const end = newest.current.start();
      const own = Object.keys(newest.current.handlers).map((event) => {
        const handler = (payload: OpenRecord) => newest.current.handlers[event](payload);
        socketManager.setEvent(event, handler);
        return [event, handler] as const;
      });
      return () => {
        for (const [event, handler] of own) socketManager.unSetEvent(event, handler);
        end?.();
      };
    }, []),
  );
}
