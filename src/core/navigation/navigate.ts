import {navigationStore} from './navigationStore';
import {unpacked} from './parcels';
import type {Given, ParamsOf, RouteParams, Routes} from './routes';

const navigator = () => {
  if (!navigationStore.navigation) throw new Error('The navigator is not there yet.');
  return navigationStore.navigation;
};

/** Resets the root stack to one entry; nested, to the user's drawer showing the route. */
export const dispatch = <Name extends string>(routeName: Name, params?: ParamsOf<Name>, nested = false) =>
  navigator().reset(routeName, {...params}, nested);

/** Goes to a screen: back to an open one of that name, or to a new one. */
export const route = <Name extends string>(routeName: Name, ...[params]: Given<Name>) =>
  navigator().navigate(routeName, {...params});

/** Opens a new screen, even on top of one of the same name. */
export const routePush = <Name extends string>(routeName: Name, ...[params]: Given<Name>) =>
  navigator().push(routeName, {...params});

/** Closes the active screen. Callers may pass an argument; it changes nothing. */
export const goBack = (_?: unknown) => navigator().goBack();

/** The parameters with which a screen was opened: `getParams<'Payment'>(props)`. */
export const getParams = <T extends keyof Routes | RouteParams = RouteParams>(props: {
  route?: {params?: object};
}): T extends keyof Routes ? Routes[T] : T => unpacked(props.route?.params ?? {}) as never;
