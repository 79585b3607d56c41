import type {MenuItem} from '@/core/types/tables';
import {homeMenu, type MenuUser} from './choice';
import {carMenu} from './productChoice';

/** Returns the label of the home or motor menu item with the given route name, or `undefined` if there is none. */
export const findMenuItemLabel = (routeName: MenuItem['routeName'], user: MenuUser): string | undefined =>
  [...homeMenu(user), ...carMenu(user)].find((entry) => entry.routeName === routeName)?.label;
