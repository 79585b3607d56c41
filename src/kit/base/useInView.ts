import {NavigationContext} from '@react-navigation/native';
import {use, useCallback, useEffect, useRef, useSyncExternalStore} from 'react';

const never = () => () => {};

/**
 * Whether the screen around is in view. A notice may have opened another one over it. Outside of all screens it is true,
 * and as long as nobody wants to know.
 */
export function useInView(isAsked = true): boolean {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (change: () => void) => {
      const ends = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, change));
      return () => {
        for (const end of ends) end?.();
      };
    },
    [navigation],
  );
  return useSyncExternalStore(isAsked ? subscribe : never, () => !isAsked || (navigation?.isFocused() ?? true));
}

/**
 * Gives a way to wait until the screen around is in view. Completes with whether it is: whoever leaves it for good waits
 * no longer.
 */
export function useWhenInView(): () => Promise<boolean> {
  const navigation = use(NavigationContext);
  const newest = useRef(navigation);
  newest.current = navigation;
  const state = useRef({hasLeft: false, waiting: [] as (() => void)[]}).current;

  useEffect(() => {
    const goOn = () => {
      for (const end of state.waiting.splice(0)) end();
    };
    state.hasLeft = false;
    // A screen that is drawn ahead hears of nothing until it gets its place.
    if (navigation?.isFocused()) goOn();
    const stop = navigation?.addListener('focus', goOn);
    return () => {
      stop?.();
      state.hasLeft = true;
      queueMicrotask(() => state.hasLeft && goOn());
    };
  }, [navigation, state]);

  return useCallback(async () => {
    const isThere = state.hasLeft || (newest.current?.isFocused() ?? true);
    if (!isThere) await new Promise<void>((resolve) => state.waiting.push(resolve));
    return !state.hasLeft;
  }, [state]);
}
