import {navigationStore} from './navigationStore';
import {unpackParams} from './parcels';
import type {CheckedRouteName, ParamsOf, RouteArguments, RouteName, RouteParams, Routes} from './routes';

const navigator = () => {
  if (!navigationStore.navigation) throw new Error('The navigator is not ready yet.');
  return navigationStore.navigation;
};

/**
 * Opens a screen and closes all others. Set `nested` if the screen is on a tab. In this case, work that the user has
 * interrupted, for example to open a notification, stays open.
 */
export const dispatch = <Name extends string>(
  routeName: CheckedRouteName<Name>,
  params?: ParamsOf<Name>,
  nested = false,
) => navigator().reset(routeName, {...params}, nested);

/**
 * Returns to an open screen of this name, or opens a new one. If parameters are given, they replace those of the open
 * screen.
 */
export const route = <Name extends string>(routeName: CheckedRouteName<Name>, ...[params]: RouteArguments<Name>) =>
  navigator().navigate(routeName, {...params});

/** Returns to an open screen, and adds the user's selection, such as a coupon, to its parameters. */
export const returnChoice = (routeName: RouteName, choice: RouteParams) => navigator().returnChoice(routeName, choice);

/** Opens a new screen, even on top of one of the same name. */
export const routePush = <Name extends string>(routeName: CheckedRouteName<Name>, ...[params]: RouteArguments<Name>) =>
  navigator().push(routeName, {...params});

/**
 * Opens a screen on top of the user's current work, for example from a notification, so that the user can go back to
 * this work. Doesn't open the screen if the visible one already shows the same record.
 */
export const openOver = (routeName: string, params: RouteParams) => navigator().openOver(routeName, params);

/**
 * Closes the drawer's menu if it is open, and the active screen otherwise. Ignores its argument, so it can be used as
 * an event handler.
 */
export const goBack = (_?: unknown) => navigator().goBack();

/** Returns the parameters of a screen: `getParams<'Payment'>(props)`. */
export const getParams = <T extends keyof Routes | RouteParams = RouteParams>(props: {
  route?: {params?: object};
}): T extends keyof Routes ? Routes[T] : T => unpackParams(props.route?.params ?? {}) as never;
