import {route} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';
import {useWayBack} from './useWayBack';

/** Lets every way back lead to this screen, like the arrow in the header. Without a name they go back as everywhere. */
export const useBackTo = (routeName?: RouteName) =>
  useWayBack(() => {
    if (routeName) route(routeName);
    return routeName !== undefined;
  });
