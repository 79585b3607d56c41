import {NavigationContext} from '@react-navigation/native';
import {use, useCallback, useSyncExternalStore} from 'react';

/** Whether the screen around is in view. A notice may have opened another one over it. Outside of all screens it is true. */
export function useInView(): boolean {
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
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true);
}

/** Gives a way to wait until the screen around is in view. */
export function useWhenInView(): () => Promise<void> {
  const navigation = use(NavigationContext);
  return useCallback(
    () =>
      new Promise((resolve) => {
        if (!navigation || navigation.isFocused()) return resolve();
        const end = navigation.addListener('focus', () => {
          end();
          resolve();
        });
      }),
    [navigation],
  );
}
