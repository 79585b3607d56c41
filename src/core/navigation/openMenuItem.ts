import type {MenuItem} from '@/core/types/tables';
import {route} from './navigate';

/** Opens the screen that an entry of a menu names. */
export const openMenuItem = ({routeName, params}: Pick<MenuItem, 'routeName' | 'params'>) =>
  routeName && routeName !== 'Line' && route(routeName, params);
