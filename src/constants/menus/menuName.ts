import type {RouteName} from '@/core/navigation/routes';
import {homeMenu, type MenuUser} from './choice';
import {carMenu} from './productChoice';

/** Returns the label of the menu item that opens a screen, as it appears in this user's menus. */
export const menuName = (routeName: RouteName | undefined, user: MenuUser): string | undefined =>
  [...homeMenu(user), ...carMenu(user)].find((entry) => entry.routeName === routeName)?.label;
