import {NavigationContext} from '@react-navigation/native';
import {use, useCallback, useEffect, useRef, useSyncExternalStore} from 'react';

const subscribeToNothing = () => () => {};

/**
 * Whether the surrounding screen is focused, and not covered by another screen. Always `true` outside screens. If
 * the result isn't needed, set `isActive` to `false`: the hook then returns `true` and causes no re-renders.
 */
export function useInView(isActive = true): boolean {
  const navigation = use(NavigationContext);
  const subscribe = useCallback(
    (change: () => void) => {
      const unsubscribers = (['focus', 'blur'] as const).map((event) => navigation?.addListener(event, change));
      return () => {
        for (const unsubscribe of unsubscribers) unsubscribe?.();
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
 * Returns a function that waits until the surrounding screen is focused, and then resolves to `true`. It resolves to
 * `false` if the component has been unmounted.
 */
export function useWaitForFocus(): () => Promise<boolean> {
  const navigation = use(NavigationContext);
  const latest = useRef(navigation);
  latest.current = navigation;
  const state = useRef({isUnmounted: false, waiting: new Set<() => void>()}).current;
  const releaseWaiting = useCallback(() => {
    for (const resolve of state.waiting) resolve();
    state.waiting.clear();
  }, [state]);

  useEffect(() => {
    state.isUnmounted = false;
    return () => {
      state.isUnmounted = true;
      releaseWaiting();
    };
  }, [state, releaseWaiting]);
  useEffect(() => {
    // A preloaded screen receives no events until it is opened, so its focus is checked here as well.
    if (navigation?.isFocused()) releaseWaiting();
    return navigation?.addListener('focus', releaseWaiting);
  }, [navigation, releaseWaiting]);

  return useCallback(async () => {
    const isFocused = state.isUnmounted || (latest.current?.isFocused() ?? true);
    if (!isFocused) await new Promise<void>((resolve) => state.waiting.add(resolve));
    return !state.isUnmounted;
  }, [state]);
}
