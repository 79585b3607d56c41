import {useEffect, useRef} from 'react';
import type {RouteParams} from '@/core/navigation/routes';
import {type Broadcast, findBroadcast} from './homeRules';

/** Shows the broadcast of a tapped push message. Each one is shown once, however often the screen re-renders. */
export function useShowTappedBroadcast(
  params: RouteParams,
  latestNotification: {title?: string; description?: string} = {},
  show: (message: Broadcast) => void,
) {
  const shown = useRef<Broadcast>(undefined);
  useEffect(() => {
    const message = findBroadcast(params, latestNotification);
    if (!message || shown.current === message) return;
    shown.current = message;
    show(message);
  });
}
