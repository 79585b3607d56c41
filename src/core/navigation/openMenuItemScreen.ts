import type {MenuItem} from '@/core/types/tables';
import {route} from './navigate';

/** Opens the screen of a menu item. Does nothing for an item without a screen, such as "Line". */
export const openMenuItemScreen = ({routeName, params}: Pick<MenuItem, 'routeName' | 'params'>) =>
  routeName && routeName !== 'Line' && route(routeName, params);
