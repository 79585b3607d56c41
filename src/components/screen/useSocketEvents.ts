import {useFocusEffect} from '@react-navigation/native';
import {type EffectCallback, useCallback} from 'react';
import {socketManager} from '@/core/net/socketManager';
import type {OpenRecord} from '@/core/types/records';
import {useLatest} from '@/core/useLatest';

type Handlers = Record<string, (payload: OpenRecord) => unknown>;

/**
 * The app's one socket belongs to the screen in view. Whenever this one comes into view, `start` opens the socket, and
 * until it is left or covered the handlers listen, always the newest ones. What `start` returns ends it. Handlers of
 * others stay.
 */
export function useSocketEvents(handlers: Handlers, start: EffectCallback) {
  const onStart = useLatest(start);
  const latest = useLatest(() => handlers);

  useFocusEffect(
    useCallback(() => {
      const end = onStart();
      const own = Object.keys(latest()).map((event) => {
        const handler = (payload: OpenRecord) => latest()[event](payload);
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
