import {type NavigationAction, StackActions} from '@react-navigation/native';
import {unpacked} from '@/core/navigation/parcels';
import type {RouteName} from '@/core/navigation/routes';
import {shownRecord, workedSale} from '@/core/navigation/shownRecord';
import {type Visited, visit} from '@/core/navigation/visits';
import type {OpenRecord} from '@/core/types/records';

export type Action = NavigationAction & {target?: string};

/**
 * What a move does with an open screen of the same name: it returns to it, and gives it new parameters or adds to them,
 * or it covers it, always or unless it is in view with the same record.
 */
export type Way = 'return' | 'add' | 'push' | 'over';

/** How a screen came to lie over something else, maybe a long form. What is below it stays. */
export interface Opening {
  /** A notice interrupted the user. Otherwise they came from another tab, and go on here. */
  isNotice: boolean;
  /** The other tab, to which the way back leads. */
  from?: string;
}

/** The opening stands among the parameters, so that it comes and goes with its screen, which doesn't see it. */
const OPENING = Symbol('opening');

interface Route {
  key?: string;
  name: string;
  /** `backTo` is where the way back leads past what lies below. */
  params?: Visited & {[OPENING]?: Opening; backTo?: string};
}

export interface Stack {
  key?: string;
  routes: readonly Route[];
}

/** The parameters of a screen that is opened this way from this tab, if that is another one. */
export const opening = (params: OpenRecord, way: Way, from?: string): OpenRecord => {
  const isNotice = way === 'over';
  return isNotice || from ? {...params, [OPENING]: {isNotice, from} satisfies Opening} : params;
};

export const openingOf = (screen?: Route) => screen?.params?.[OPENING];

/** The place of the uppermost screen that lies over something else. The first one has nothing below it. */
export const floorOf = (routes: readonly Route[]) =>
  routes.findLastIndex((route, place) => place > 0 && openingOf(route));

/** Long forms that keep nothing once they are closed, or not for a new sale. A notice may have interrupted one. */
const unkept: ReadonlySet<string> = new Set<RouteName>([
  'ChangeMem',
  'ChangeRank',
  'CodeNew',
  'CodeTranfer',
  'CompareAuto',
  'CovidScene',
  'EditProfile',
  'KeyScene',
  'LifeFoAScene',
  'LifeKeyScene',
  'NonMotorKeyScene',
  'Register',
  'VerifyIdentity',
]);

/** Whether closing this screen loses what is typed there. That of a new sale is kept once it has a number. */
export const isUnkept = ({name, params = {}}: Route) => unkept.has(name) && !workedSale(name, unpacked(params));

/** Whether users are asked before the way back closes such a form. From a comparison they go back to change the car. */
export const asksBeforeBack = (routeName: string) => unkept.has(routeName) && routeName !== 'CompareAuto';

interface OpenTree {
  routes: readonly (Route & {state?: OpenTree})[];
}

/** Whether such a form is open anywhere. */
export const holdsUnkept = ({routes}: OpenTree): boolean =>
  routes.some((screen) => isUnkept(screen) || (screen.state && holdsUnkept(screen.state)));

/**
 * The place of the screen on which this sale goes on already. A second one would know nothing of what is typed and paid on
 * the first, nor the first of the second.
 */
function placeOfSale(routes: readonly Route[], routeName: string, params: OpenRecord) {
  const saleOf = (given: object = {}) => workedSale(routeName, unpacked(given));
  const sale = saleOf(params);
  const place = sale ? routes.findLastIndex((route) => route.name === routeName && saleOf(route.params) === sale) : -1;
  return routes.slice(place + 1).some(isUnkept) ? -1 : place;
}

const recordOf = (routeName: string, params: OpenRecord) =>
  workedSale(routeName, params) ?? shownRecord(routeName, params);

/** The way to a screen on one stack, for a user who is there or comes from another tab. */
export function stackMove(
  {key, routes}: Stack,
  routeName: string,
  params: OpenRecord,
  way: Way,
  from?: string,
): Action[] {
  const last = routes.length - 1;
  const by = (action: NavigationAction): Action[] => [{...action, target: key}];
  const returnTo = (place: number, merge = false, isAnew = false) => {
    const {key: source, params: shown} = routes[place];
    const marks = {[OPENING]: openingOf(routes[place]), ...visit(shown, isAnew)};
    // What it leads past still lies below it.
    const past = shown?.backTo && {backTo: shown.backTo};
    return by({...StackActions.popTo(routeName, {...past, ...params, ...marks}, {merge}), source});
  };

  const sale = way === 'return' ? placeOfSale(routes, routeName, params) : -1;
  // Meanwhile it may have been paid or changed. A second press finds it in view.
  if (sale >= 0) return returnTo(sale, false, sale < last || from !== undefined);
  const open = routes.findLastIndex(({name}) => name === routeName);

  if ((way === 'over' || from) && open >= 0 && open === last) {
    const [shown, asked] = [routes[open].params ?? {}, params].map(unpacked).map((of) => recordOf(routeName, of));
    // The home screen takes what a notice says from its parameters.
    if (shown === asked) return asked === undefined ? returnTo(open, true) : [];
  }
  if (way === 'return' || way === 'add') {
    // Who comes from another tab takes nothing away here.
    const floor = from ? routes.length : Math.max(floorOf(routes), 0);
    if (open >= floor) return returnTo(open, way === 'add' || !Object.keys(params).length);
    // The first screen has no copy: the way there ends at what was begun.
    if (open === 0) return by(StackActions.pop(routes.length - floor));
  }
  return by(StackActions.push(routeName, opening(params, way, from)));
}
