import {NavigationRouteContext} from '@react-navigation/native';
import {reaction} from 'mobx';
import {use, useEffect, useEffectEvent} from 'react';
import {navigationStore} from '@/core/navigation/navigationStore';

/**
 * Runs `action` when `openOver` is called for the screen while it is already open, for example because the user has
 * pressed a notification. The data on the screen may be outdated by then.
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
