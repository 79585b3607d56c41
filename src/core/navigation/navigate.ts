import {navigationStore} from './navigationStore';
import {unpackParams} from './parcels';
import type {Given, Known, ParamsOf, RouteName, RouteParams, Routes} from './routes';

const navigator = () => {
  if (!navigationStore.navigation) throw new Error('The navigator is not there yet.');
  return navigationStore.navigation;
};

/**
 * Resets the root stack to one entry; nested, to the user's drawer showing the route. Nested it ends a piece of work: where
 * a notice began that, what the user had begun before stays below.
 */
export const dispatch = <Name extends string>(routeName: Known<Name>, params?: ParamsOf<Name>, nested = false) =>
  navigator().reset(routeName, {...params}, nested);

/**
 * Goes to a screen: back to an open one of that name, or to a new one. What is given takes the place of what an open one
 * had; without anything it is shown as it was left. The screen of a sale that comes up again begins anew.
 */
export const route = <Name extends string>(routeName: Known<Name>, ...[params]: Given<Name>) =>
  navigator().navigate(routeName, {...params});

/** Goes back to the screen that asked for a choice, and adds the choice to its parameters. */
export const returnChoice = (routeName: RouteName, choice: RouteParams) => navigator().returnChoice(routeName, choice);

/** Opens a new screen, even on top of one of the same name. */
export const routePush = <Name extends string>(routeName: Known<Name>, ...[params]: Given<Name>) =>
  navigator().push(routeName, {...params});

/**
 * Opens what a notice leads to, on top of what the user is doing: "back" leads there again, and moves from the new screen
 * close nothing below it. When the screen in view already shows that record, it stays.
 */
export const openOver = (routeName: string, params: RouteParams) => navigator().openOver(routeName, params);

/** Closes the active screen. Callers may pass an argument; it changes nothing. */
export const goBack = (_?: unknown) => navigator().goBack();

/** The parameters with which a screen was opened: `getParams<'Payment'>(props)`. */
export const getParams = <T extends keyof Routes | RouteParams = RouteParams>(props: {
  route?: {params?: object};
}): T extends keyof Routes ? Routes[T] : T => unpackParams(props.route?.params ?? {}) as never;
