import {NavigationContext} from '@react-navigation/native';
import {use, useCallback, useEffect, useRef, useSyncExternalStore} from 'react';

const subscribeToNothing = () => () => {};

/**
 * Whether the screen around is in view. A notice may have opened another one over it. Outside of all screens it is true,
 * and as long as nobody wants to know.
 */
export function useInView(isActive = true): boolean {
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
  return useSyncExternalStore(
    isActive ? subscribe : subscribeToNothing,
    () => !isActive || (navigation?.isFocused() ?? true),
  );
}

/**
 * Gives a way to wait until the screen around is in view. Completes with whether it is: whoever leaves it for good waits
 * no longer.
 */
export function useWaitForFocus(): () => Promise<boolean> {
  const navigation = use(NavigationContext);
  const latest = useRef(navigation);
  latest.current = navigation;
  const state = useRef({hasLeft: false, waiting: new Set<() => void>()}).current;
  const releaseWaiting = useCallback(() => {
    for (const end of state.waiting) end();
    state.waiting.clear();
  }, [state]);

  useEffect(() => {
    state.hasLeft = false;
    return () => {
      state.hasLeft = true;
      releaseWaiting();
    };
  }, [state, releaseWaiting]);
  useEffect(() => {
    // A screen that is drawn ahead hears of nothing until it gets its place.
    if (navigation?.isFocused()) releaseWaiting();
    return navigation?.addListener('focus', releaseWaiting);
  }, [navigation, releaseWaiting]);

  return useCallback(async () => {
    const isFocused = state.hasLeft || (latest.current?.isFocused() ?? true);
    if (!isFocused) await new Promise<void>((resolve) => state.waiting.add(resolve));
    return !state.hasLeft;
  }, [state]);
}
