import {navigationStore} from './navigationStore';
import {unpackParams} from './parcels';
import type {Given, Known, ParamsOf, RouteName, RouteParams, Routes} from './routes';

const navigator = () => {
  if (!navigationStore.navigation) throw new Error('The navigator is not ready yet.');
  return navigationStore.navigation;
};

/**
 * Resets the root stack to one screen. With `nested`, the screen opens in the user's drawer, as at the end of a task.
 * If the task was opened by a notification or from another tab, only its own screens are closed.
 */
export const dispatch = <Name extends string>(routeName: Known<Name>, params?: ParamsOf<Name>, nested = false) =>
  navigator().reset(routeName, {...params}, nested);

/**
 * Returns to an open screen of this name, or opens a new one. The parameters replace those of the open screen. Without
 * parameters, the screen is shown as it was left. If the parameters contain a sale that is in progress on an open
 * screen, that screen is reset when the user returns to it.
 */
export const route = <Name extends string>(routeName: Known<Name>, ...[params]: Given<Name>) =>
  navigator().navigate(routeName, {...params});

/** Returns to the screen from which the user came to select something, and adds the selection to its parameters. */
export const returnChoice = (routeName: RouteName, choice: RouteParams) => navigator().returnChoice(routeName, choice);

/** Opens a new screen, even on top of one of the same name. */
export const routePush = <Name extends string>(routeName: Known<Name>, ...[params]: Given<Name>) =>
  navigator().push(routeName, {...params});

/**
 * Opens a screen on top of the user's current work, such as the target of a notification. Going back returns to that
 * work, and navigating on from the new screen closes nothing below it. If the visible screen already shows the same
 * record, it stays.
 */
export const openOver = (routeName: string, params: RouteParams) => navigator().openOver(routeName, params);

/** Closes the menu or the active screen. Callers may pass an argument, which is ignored. */
export const goBack = (_?: unknown) => navigator().goBack();

/** Returns the parameters with which a screen was opened: `getParams<'Payment'>(props)`. */
export const getParams = <T extends keyof Routes | RouteParams = RouteParams>(props: {
  route?: {params?: object};
}): T extends keyof Routes ? Routes[T] : T => unpackParams(props.route?.params ?? {}) as never;
