import type {OpenRecord} from '@/core/types/records';
import {navigationStore} from './navigationStore';

/** The parameters that travel with a route. Each screen reads the keys that it needs. */
export type RouteParams = OpenRecord;

const navigator = () => {
  if (!navigationStore.navigation) throw new Error('The navigator is not there yet.');
  return navigationStore.navigation;
};

/** Resets the root stack to one entry; nested, to the main drawer showing the route. */
export const dispatch = (routeName: string, params: RouteParams = {}, nested = false) =>
  navigator().reset(routeName, {...params}, nested);

/** Goes to a screen: back to an open one of that name, or to a new one. */
export const route = (routeName: string, params: RouteParams = {}) => navigator().navigate(routeName, {...params});

/** Opens a new screen, even on top of one of the same name. */
export const routePush = (routeName: string, params: RouteParams = {}) => navigator().push(routeName, {...params});

/** Closes the active screen. Callers may pass an argument; it changes nothing. */
export const goBack = (_?: unknown) => navigator().goBack();

/** The parameters with which a screen was opened. */
export const getParams = <T extends RouteParams = RouteParams>(props: {route?: {params?: object}}): T =>
  (props.route?.params ?? {}) as T;
