import {useEffect, useRef} from 'react';
import {socketManager} from '@/core/net/socketManager';
import type {OpenRecord} from '@/core/types/records';

type Handlers = Record<string, (payload: OpenRecord) => void>;

/**
 * Listens to the socket while the screen is there, always with the newest handlers. `start` opens the socket and sends
 * what the handlers wait for. Handlers of other screens stay.
 */
export function useSocketEvents(handlers: Handlers, start: () => void) {
  const newest = useRef(handlers);
  newest.current = handlers;

  // biome-ignore lint/correctness/useExhaustiveDependencies: a screen starts once
  useEffect(() => {
    start();
    const own = Object.keys(handlers).map((event) => {
      const handler = (payload: OpenRecord) => newest.current[event](payload);
      socketManager.setEvent(event, handler);
      return [event, handler] as const;
    });
    return () => {
      for (const [event, handler] of own) socketManager.unSetEvent(event, handler);
    };
  }, []);
}
