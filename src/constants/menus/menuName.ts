import type {RouteName} from '@/core/navigation/routes';
import {homeMenu, type MenuUser} from './choice';
import {carMenu} from './productChoice';

/** What the entry that opens a screen is called in the menus of a user. */
export const menuName = (routeName: RouteName | undefined, user: MenuUser): string | undefined =>
  [...homeMenu(user), ...carMenu(user)].find((entry) => entry.routeName === routeName)?.label;
