import {type NavigationAction, StackActions} from '@react-navigation/native';
import {unpacked} from '@/core/navigation/parcels';
import {shownRecord} from '@/core/navigation/shownRecord';
import type {OpenRecord} from '@/core/types/records';

export type Action = NavigationAction & {target?: string};

/**
 * What a move does with an open screen of the same name: it returns to it, and gives it new parameters or adds to them,
 * or it covers it, always or unless it is in view with the same record.
 */
export type Way = 'return' | 'add' | 'push' | 'over';

interface Stack {
  key?: string;
  routes: readonly {key?: string; name: string; params?: object}[];
}

interface StackMove {
  /** Where the screen stands afterwards. */
  place: number;
  /** It was open before. */
  isOpen: boolean;
  /** Nothing where the stack stays as it is. */
  action?: Action;
}

/**
 * The screens that were opened over something else, by their keys: by a notice, which interrupts the user, or by a move
 * from another tab, with which they go on. What lies below them, maybe a long form, stays.
 */
const floors = new Map<string, 'notice' | 'move'>();
export const keepBelow = (key: string, by: 'notice' | 'move') => void floors.set(key, by);
export const isInterruption = (key = '') => floors.get(key) === 'notice';

/** The place of the uppermost of them. */
export const floorOf = ({routes}: Stack) => routes.findLastIndex(({key = ''}) => floors.has(key));

/** The way to a screen on one stack. What lies below the place `floor` stays, and all of it where that is above the last. */
export function stackMove(
  {key, routes}: Stack,
  routeName: string,
  params: OpenRecord,
  way: Way,
  floor = floorOf({routes}),
): StackMove {
  const last = routes.length - 1;
  const open = routes.findLastIndex(({name}) => name === routeName);
  const by = (action: NavigationAction): Action => ({...action, target: key});
  const back = (merge: boolean): StackMove => ({
    place: open,
    isOpen: true,
    action: by(StackActions.popTo(routeName, params, {merge})),
  });

  if ((way === 'over' || floor > last) && open >= 0 && open === last) {
    const [shown, asked] = [unpacked(routes[open].params ?? {}), unpacked(params)].map((of) =>
      shownRecord(routeName, of),
    );
    if (shown === asked) return asked === undefined ? back(true) : {place: open, isOpen: true};
  }
  if (way === 'return' || way === 'add') {
    if (open >= Math.max(floor, 0)) return back(way === 'add' || !Object.keys(params).length);
    // The first screen has no copy: the way there ends at what was begun.
    if (open === 0) return {place: floor - 1, isOpen: true, action: by(StackActions.pop(last - floor + 1))};
  }
  return {place: routes.length, isOpen: false, action: by(StackActions.push(routeName, params))};
}
