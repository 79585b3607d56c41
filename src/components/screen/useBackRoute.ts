import {route} from '@/core/navigation/navigate';
import type {RouteName} from '@/core/navigation/routes';
import {useBackHandler} from './useBackHandler';

/** Lets every way back lead to this screen, like the arrow in the header. Without a name they go back as everywhere. */
export const useBackRoute = (routeName?: RouteName) =>
  useBackHandler(() => {
    if (routeName) route(routeName);
    return routeName !== undefined;
  });
