import type {RouteName} from '@/core/navigation/routes';
import {homeMenu, type MenuUser} from './choice';
import {carMenu} from './productChoice';

/** Returns the label of the home or motor menu item that opens the given screen, or `undefined` if there is none. */
export const findMenuItemLabel = (routeName: RouteName | undefined, user: MenuUser): string | undefined =>
  [...homeMenu(user), ...carMenu(user)].find((entry) => entry.routeName === routeName)?.label;
