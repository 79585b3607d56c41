import {NavigationRouteContext} from '@react-navigation/native';
import {reaction} from 'mobx';
import {use, useEffect, useEffectEvent} from 'react';
import {navigationStore} from '@/core/navigation/navigationStore';

/**
 * Runs `action` when a notification leads to the screen while it is already open, as the screen's data may have
 * changed.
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
