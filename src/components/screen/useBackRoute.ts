import {route} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';
import {useOnGoBack} from './useOnGoBack';

/** Opens the given route when the user navigates back. Without a route, the previous screen opens as usual. */
export const useBackRoute = (routeName?: RouteName) =>
  useOnGoBack(() => {
    if (routeName) route(routeName);
    return routeName !== undefined;
  });
