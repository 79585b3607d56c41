import {NavigationRouteContext} from '@react-navigation/native';
import {reaction} from 'mobx';
import {use, useEffect, useEffectEvent} from 'react';
import {navigationStore} from '@/core/navigation/navigationStore';

/**
 * Runs `action` when `openOver` leads to the screen while it is already open, for example from a notification. The
 * screen's data may have changed since it was loaded.
 */
export function useOnNotification(action: () => unknown) {
  const routeKey = use(NavigationRouteContext)?.key;
  const handleNotification = useEffectEvent(action);
  useEffect(
    () =>
      reaction(
        () => navigationStore.lastNotification,
        ({screen}) => {
          if (screen === routeKey) handleNotification();
        },
      ),
    [routeKey],
  );
}
