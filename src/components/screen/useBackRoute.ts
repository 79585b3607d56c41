import {route} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';
import {useBackHandler} from './useBackHandler';

/**
 * Makes every kind of back navigation open this route, like the back button in the header. Without a route, the user
 * returns to the previous screen as usual.
 */
export const useBackRoute = (routeName?: RouteName) =>
  useBackHandler(() => {
    if (routeName) route(routeName);
    return routeName !== undefined;
  });
