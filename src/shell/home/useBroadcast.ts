import {useEffect, useRef} from 'react';
import type {RouteParams} from '@/core/navigation/routes';
import {type Broadcast, findBroadcast} from './homeRules';

/** Shows the broadcast that came with a tapped push message: each once, however often the screen is drawn. */
export function useBroadcast(
  params: RouteParams,
  notice: {title?: string; description?: string} = {},
  show: (message: Broadcast) => void,
) {
  const shown = useRef<Broadcast>(undefined);
  useEffect(() => {
    const message = findBroadcast(params, notice);
    if (!message || shown.current === message) return;
    shown.current = message;
    show(message);
  });
}
