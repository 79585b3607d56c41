import {NavigationRouteContext} from '@react-navigation/native';
import {reaction} from 'mobx';
import {use, useEffect, useEffectEvent} from 'react';
import {navigationStore} from '@/core/navigation/navigationStore';

/**
 * Runs `action` when a notification, a link or a dialog leads to the screen (`openOver`) while it is already open, as
 * the data on it may be outdated.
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
