import {NavigationRouteContext} from '@react-navigation/native';
import {reaction} from 'mobx';
import {use, useEffect, useEffectEvent} from 'react';
import {navigationStore} from '@/core/navigation/navigationStore';

/** Runs when a notice leads to the screen that is open already: something has changed there. */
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
