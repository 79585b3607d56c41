import {type NavigationAction, StackActions} from '@react-navigation/native';
import {unpackParams} from '@/core/navigation/parcels';
import type {RouteName} from '@/core/navigation/routes';
import {activeSaleKey, shownRecordKey} from '@/core/navigation/shownRecord';
import {type Visited, visitParam} from '@/core/navigation/visits';
import type {OpenRecord} from '@/core/types/records';

export type Action = NavigationAction & {target?: string};

/**
 * What a move does with an open screen of the same name: it returns to it, and gives it new parameters or adds to them,
 * or it covers it, always or unless it is in view with the same record.
 */
export type MoveMode = 'return' | 'add' | 'push' | 'over';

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
export const paramsWithOpening = (params: OpenRecord, way: MoveMode, from?: string): OpenRecord => {
  const isNotice = way === 'over';
  return isNotice || from ? {...params, [OPENING]: {isNotice, from} satisfies Opening} : params;
};

export const getOpening = (screen?: Route) => screen?.params?.[OPENING];

/** The place of the uppermost screen that lies over something else. The first one has nothing below it. */
export const findFloorIndex = (routes: readonly Route[]) =>
  routes.findLastIndex((route, place) => place > 0 && getOpening(route));

/** Long forms that keep nothing once they are closed, or not for a new sale. A notice may have interrupted one. */
const unsavedForms: ReadonlySet<string> = new Set<RouteName>([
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
export const isUnsavedForm = ({name, params = {}}: Route) =>
  unsavedForms.has(name) && !activeSaleKey(name, unpackParams(params));

/** Whether users are asked before the way back closes such a form. From a comparison they go back to change the car. */
export const needsLeaveConfirmation = (routeName: string) => unsavedForms.has(routeName) && routeName !== 'CompareAuto';

interface OpenTree {
  routes: readonly (Route & {state?: OpenTree})[];
}

/** Whether such a form is open anywhere. */
export const hasUnsavedForm = ({routes}: OpenTree): boolean =>
  routes.some((screen) => isUnsavedForm(screen) || (screen.state && hasUnsavedForm(screen.state)));

/**
 * The place of the screen on which this sale goes on already. A second one would know nothing of what is typed and paid on
 * the first, nor the first of the second.
 */
function findSaleIndex(routes: readonly Route[], routeName: string, params: OpenRecord) {
  const saleOf = (given: object = {}) => activeSaleKey(routeName, unpackParams(given));
  const sale = saleOf(params);
  const place = sale ? routes.findLastIndex((route) => route.name === routeName && saleOf(route.params) === sale) : -1;
  return routes.slice(place + 1).some(isUnsavedForm) ? -1 : place;
}

const getRecordKey = (routeName: string, params: OpenRecord) =>
  activeSaleKey(routeName, params) ?? shownRecordKey(routeName, params);

/**
 * Returns the actions that open a screen on a stack.
 * @param from the tab from which the user comes, if it is another one
 */
export function getStackActions(
  {key, routes}: Stack,
  routeName: string,
  params: OpenRecord,
  way: MoveMode,
  from?: string,
): Action[] {
  const last = routes.length - 1;
  const toThisStack = (action: NavigationAction): Action[] => [{...action, target: key}];
  const returnTo = (index: number, {merge = false, isReset = false}) => {
    const {key: source, params: shown} = routes[index];
    const marks = {[OPENING]: getOpening(routes[index]), ...visitParam(shown, isReset)};
    // The screen that `backTo` skips still lies below.
    const skipped = shown?.backTo && {backTo: shown.backTo};
    return toThisStack({...StackActions.popTo(routeName, {...skipped, ...params, ...marks}, {merge}), source});
  };

  const sale = way === 'return' ? findSaleIndex(routes, routeName, params) : -1;
  if (sale >= 0) {
    // The sale may have been paid or changed since the user left its screen. After a second press it is still in view.
    const wasLeft = sale < last || from !== undefined;
    return returnTo(sale, {isReset: wasLeft});
  }

  const open = routes.findLastIndex(({name}) => name === routeName);
  const isInView = open >= 0 && open === last;
  if (isInView && (way === 'over' || from)) {
    const shown = getRecordKey(routeName, unpackParams(routes[open].params ?? {}));
    const wanted = getRecordKey(routeName, unpackParams(params));
    // A screen without a record, such as the home screen, shows what a notification says from its parameters.
    if (shown === undefined && wanted === undefined) return returnTo(open, {merge: true});
    if (shown === wanted) return [];
  }

  if (way === 'return' || way === 'add') {
    // A user who comes from another tab leaves the screens of this one as they are.
    const floor = from ? routes.length : Math.max(findFloorIndex(routes), 0);
    const hasParams = Object.keys(params).length > 0;
    if (open >= floor) return returnTo(open, {merge: way === 'add' || !hasParams});
    // The first screen exists only once, so the move to it ends at the floor.
    if (open === 0) return toThisStack(StackActions.pop(routes.length - floor));
  }
  return toThisStack(StackActions.push(routeName, paramsWithOpening(params, way, from)));
}
