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

/** The screens that notices have opened, by their keys. What lies below them, maybe a long form, stays. */
const floors = new Set<string>();
export const keepBelow = (key: string) => void floors.add(key);

/** The way to a screen on one stack. Who comes from another tab takes nothing away here. */
export function stackMove(
  {key, routes}: Stack,
  routeName: string,
  params: OpenRecord,
  way: Way,
  isElsewhere = false,
): StackMove {
  const last = routes.length - 1;
  const open = routes.findLastIndex(({name}) => name === routeName);
  const by = (action: NavigationAction): Action => ({...action, target: key});
  const back = (merge: boolean): StackMove => ({
    place: open,
    isOpen: true,
    action: by(StackActions.popTo(routeName, params, {merge})),
  });

  if (way === 'over' && open >= 0 && open === last) {
    const [shown, asked] = [unpacked(routes[open].params ?? {}), unpacked(params)].map((of) =>
      shownRecord(routeName, of),
    );
    if (shown === asked) return asked === undefined ? back(true) : {place: open, isOpen: true};
  }
  if (way === 'return' || way === 'add') {
    const floor = isElsewhere ? last : routes.findLastIndex((screen) => floors.has(screen.key ?? ''));
    if (open >= Math.max(floor, 0)) return back(way === 'add' || !Object.keys(params).length);
    // The first screen has no copy: the way there ends at what was begun.
    if (open === 0 && isElsewhere) return {place: last, isOpen: true};
    if (open === 0) return {place: floor - 1, isOpen: true, action: by(StackActions.pop(last - floor + 1))};
  }
  return {place: routes.length, isOpen: false, action: by(StackActions.push(routeName, params))};
}
