import {type NavigationAction, StackActions} from '@react-navigation/native';
import {unpackParams} from '@/core/navigation/parcels';
import type {RouteName} from '@/core/navigation/routes';
import {activeSaleKey, shownRecordKey} from '@/core/navigation/shownRecord';
import {type Visited, visitParam} from '@/core/navigation/visits';
import type {OpenRecord} from '@/core/types/records';

export type Action = NavigationAction & {target?: string};

/**
 * How to open a route if a screen of the same name is already open:
 * - `return`: go back to the open screen. New parameters, if there are any, replace those of the screen.
 * - `add`: go back to the open screen, and merge the parameters into those of the screen.
 * - `push`: open another screen on top.
 * - `over`: open another screen on top, unless the visible one shows the same record.
 *
 * There are exceptions, e.g. for users who come from another tab. See `stayOnRecord` and `returnToScreen`.
 */
export type MoveMode = 'return' | 'add' | 'push' | 'over';

/**
 * How a screen was opened in the mode `over` or from another tab. The screens below it have to stay open, as one of
 * them may be a long form.
 */
export interface Opening {
  /** Whether the screen was opened in the mode `over`, e.g. by a notification. */
  isInterruption: boolean;
  /** The tab from which the user came, if it is another one. Going back leads there. */
  from?: string;
}

/** Key of the `Opening` in the route parameters. A symbol, so that `getParams` hides it from the screen. */
const OPENING = Symbol('opening');

interface Route {
  key?: string;
  name: string;
  /** `backTo` is the screen to which the back button leads, instead of the previous one. */
  params?: Visited & {[OPENING]?: Opening; backTo?: string};
}

export interface Stack {
  key?: string;
  routes: readonly Route[];
}

/** Adds an `Opening` to the parameters of a screen that is opened in the mode `over` or from the tab `from`. */
export const paramsWithOpening = (params: OpenRecord, mode: MoveMode, from?: string): OpenRecord => {
  const isInterruption = mode === 'over';
  return isInterruption || from ? {...params, [OPENING]: {isInterruption, from} satisfies Opening} : params;
};

export const getOpening = (screen?: Route) => screen?.params?.[OPENING];

/**
 * Returns the index of the topmost screen with an `Opening`, or -1. Ignores the first screen, as there is nothing below
 * it.
 */
export const findLastIndexWithOpening = (routes: readonly Route[]) =>
  routes.findLastIndex((route, index) => index > 0 && getOpening(route));

/**
 * Long forms whose answers are lost when the form is closed. Add each such form here. `CovidScene` only loses its
 * answers if its sale has no quotation number yet (see `isUnsavedForm`). The forms are protected in three ways:
 * - If the user navigates to a sale that is open below a form, the form stays open (`findSaleIndex`).
 * - Folding or unfolding a phone doesn't restart the app while a form is open (`hasWorkOnStack`).
 * - Users who have typed something have to confirm going back, except in `CompareAuto` (`LeaveGuard`).
 */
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

/**
 * Whether closing this screen loses what the user has typed. The answers of a sale with a quotation number aren't lost,
 * as they are stored on the device.
 */
export const isUnsavedForm = ({name, params = {}}: Route) =>
  unsavedForms.has(name) && !activeSaleKey(name, unpackParams(params));

/**
 * Whether users have to confirm going back from this screen if they would lose what they have typed. This isn't needed
 * in a price comparison, where they go back to select another car.
 */
export const needsLeaveConfirmation = (routeName: string) => unsavedForms.has(routeName) && routeName !== 'CompareAuto';

interface OpenTree {
  routes: readonly (Route & {state?: OpenTree})[];
}

/** Screens with an issued quotation, which the app saves when the user continues the sale. */
const quotations: ReadonlySet<string> = new Set<RouteName>(['LifeQuotationScene', 'Quotation']);

/**
 * Whether a screen shows a quotation that the user may not have saved or shared yet. If there is another screen `above`
 * it, they have continued the sale, unless that screen was opened by a notification or from another tab.
 */
const isNewQuotation = ({name}: Route, above?: Route) =>
  quotations.has(name) && (!above || getOpening(above) !== undefined);

/** Whether customers can pay by QR code on this screen. */
const isPayment = ({name}: Route) => /^(Payment\w*|Attach|CovidScene)$/.test(name);

/**
 * Whether a restart of the app would close an unsaved form, a new quotation or a payment on any stack. Ignores payments
 * if the window `isNarrower` than at the start, as their QR code is then cut off.
 */
export const hasWorkOnStack = ({routes}: OpenTree, isNarrower: boolean): boolean =>
  routes.some(
    (screen, index) =>
      isUnsavedForm(screen) ||
      isNewQuotation(screen, routes[index + 1]) ||
      (isPayment(screen) && !isNarrower) ||
      (screen.state && hasWorkOnStack(screen.state, isNarrower)),
  );

/**
 * Returns the index of the screen on which the sale is already open, or -1. The mode `return` goes back to this screen,
 * as a second one wouldn't show what the user has entered or paid. Also returns -1 if going back would close an unsaved
 * form.
 */
function findSaleIndex(routes: readonly Route[], routeName: string, params: OpenRecord) {
  const getSale = (packedParams: object = {}) => activeSaleKey(routeName, unpackParams(packedParams));
  const sale = getSale(params);
  const index = sale ? routes.findLastIndex((route) => route.name === routeName && getSale(route.params) === sale) : -1;
  return routes.slice(index + 1).some(isUnsavedForm) ? -1 : index;
}

const getRecordKey = (routeName: string, params: OpenRecord) =>
  activeSaleKey(routeName, params) ?? shownRecordKey(routeName, params);

/** A screen that is to be opened on a stack. */
interface Move {
  stack: Stack;
  routeName: string;
  params: OpenRecord;
  mode: MoveMode;
  /** The tab from which the user comes, if it isn't the tab of `stack`. */
  from?: string;
}

const onStack = ({stack}: Move, action: NavigationAction): Action[] => [{...action, target: stack.key}];

const push = (move: Move) =>
  onStack(move, StackActions.push(move.routeName, paramsWithOpening(move.params, move.mode, move.from)));

/**
 * Returns the action that goes back to an open screen. The new parameters replace those of the screen, or are merged
 * into them with `merge`.
 */
function returnTo(move: Move, index: number, {merge = false, isReset = false}) {
  const {stack, routeName, params} = move;
  const {key: source, params: shown} = stack.routes[index];
  const symbolParams = {[OPENING]: getOpening(stack.routes[index]), ...visitParam(shown, isReset)};
  // Keeps `backTo`, so that the back button still leads to the same screen.
  const backToParam = shown?.backTo && {backTo: shown.backTo};
  return onStack(move, {
    ...StackActions.popTo(routeName, {...backToParam, ...params, ...symbolParams}, {merge}),
    source,
  });
}

/**
 * Returns the action that goes back to the screen on which the sale is already open; `undefined` if `findSaleIndex`
 * finds none.
 */
function returnToSale(move: Move): Action[] | undefined {
  const {stack, routeName, params, from} = move;
  const index = findSaleIndex(stack.routes, routeName, params);
  if (index < 0) return undefined;
  // Resets the screen if the user had left it, as the sale may have been paid or changed since. Screens with
  // `useJobForm` or `useSaveOnLeave` then restore what the user had typed.
  const wasLeft = index < stack.routes.length - 1 || from !== undefined;
  return returnTo(move, index, {isReset: wasLeft});
}

/**
 * Returns the actions for staying on the top screen if it already shows the requested record; otherwise `undefined`.
 * Only applies to the mode `over`, and to users who come from another tab.
 */
function stayOnRecord(move: Move): Action[] | undefined {
  const {stack, routeName, params, mode, from} = move;
  const top = stack.routes.at(-1);
  const comesFromElsewhere = mode === 'over' || from !== undefined;
  if (!comesFromElsewhere || top?.name !== routeName) return undefined;

  const shownKey = getRecordKey(routeName, unpackParams(top.params ?? {}));
  const newKey = getRecordKey(routeName, unpackParams(params));
  // A screen without a record, such as the home screen, receives the new parameters, e.g. those of a notification.
  if (shownKey === undefined && newKey === undefined) return returnTo(move, stack.routes.length - 1, {merge: true});
  return shownKey === newKey ? [] : undefined;
}

/**
 * Returns the actions that go back to the topmost screen of the same name. They open a new screen instead if there is
 * none, or if going back would close screens that have to stay open.
 */
function returnToScreen(move: Move): Action[] {
  const {stack, routeName, params, mode, from} = move;
  const {routes} = stack;
  const index = routes.findLastIndex(({name}) => name === routeName);
  // If the user comes from another tab, no screen of this stack is closed.
  const floor = from ? routes.length : Math.max(findLastIndexWithOpening(routes), 0);
  const hasParams = Object.keys(params).length > 0;
  if (index >= floor) return returnTo(move, index, {merge: mode === 'add' || !hasParams});
  // Doesn't open the stack's first screen a second time. Goes back towards it instead, but only closes the screens from
  // `floor` on, as those below have to stay open.
  if (index === 0) return onStack(move, StackActions.pop(routes.length - floor));
  return push(move);
}

/**
 * Returns the actions that open a screen on a stack.
 * @param from the tab from which the user comes, if it isn't the tab of `stack`
 */
export function getStackActions(
  stack: Stack,
  routeName: string,
  params: OpenRecord,
  mode: MoveMode,
  from?: string,
): Action[] {
  const move: Move = {stack, routeName, params, mode, from};
  switch (mode) {
    case 'return':
      return returnToSale(move) ?? stayOnRecord(move) ?? returnToScreen(move);
    case 'add':
      return stayOnRecord(move) ?? returnToScreen(move);
    case 'push':
    case 'over':
      return stayOnRecord(move) ?? push(move);
  }
}
