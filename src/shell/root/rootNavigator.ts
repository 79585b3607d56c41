import {
  CommonActions,
  createNavigationContainerRef,
  type NavigationState,
  type ParamListBase,
  type PartialState,
  StackActions,
  type StackNavigationState,
} from '@react-navigation/native';
import {type Navigator, navigationStore} from '@/core/navigation/navigationStore';
import {packParams} from '@/core/navigation/parcels';
import type {OpenRecord} from '@/core/types/records';
import {type Action, getStackActions, type MoveMode} from './stackMoves';

export type RootState = NavigationState<ParamListBase>;
export type RootEntry = PartialState<RootState>['routes'][number];

/**
 * Functions that return the navigation actions for opening and closing screens in the drawer navigators. They are
 * loaded together with these navigators, after the first screen.
 */
export interface TreeMoves {
  /**
   * Returns the actions that open a route in the visible drawer navigator. Returns `undefined` if no drawer navigator
   * is visible, or if none of its tabs has the route.
   */
  getOpenActions(state: RootState, routeName: string, params: OpenRecord, mode: MoveMode): Action[] | undefined;
  /**
   * Returns the actions for closing the drawer's menu or going back to another tab. Returns `undefined` if neither
   * applies, as the normal action for going back is then enough.
   */
  getBackActions(state: RootState): [leave: Action, show?: Action] | undefined;
  /**
   * Returns the actions that lead back to work that the user has interrupted, for example to open a notification.
   * Returns `undefined` if no work was interrupted.
   */
  getReturnActions(state: RootState): Action[] | undefined;
  /** Creates the root stack's entry for a drawer navigator that shows the route. */
  createDrawerEntry(routeName: string, params: OpenRecord): RootEntry;
}

export const container = createNavigationContainerRef<ParamListBase>();

let tree: TreeMoves | undefined;
export const setTreeMoves = (moves: TreeMoves) => {
  tree = moves;
};

/** The navigator for the root stack, and for the drawer navigators once they are loaded. */
export const rootNavigator: Navigator = {
  navigate: (routeName, params) => openRoute(routeName, packParams(params), 'return'),
  returnChoice: (routeName, params) => openRoute(routeName, packParams(params), 'add'),
  push: (routeName, params) => openRoute(routeName, packParams(params), 'push'),
  openOver: (routeName, params) => openRoute(routeName, packParams(params), 'over'),
  prepare: (routeName) => container.dispatch(CommonActions.preload(routeName)),
  reset(routeName, given, nested) {
    const params = packParams(given);
    const state = container.getRootState();
    // Keeps interrupted work, such as a long form, open below the new screen.
    const returnActions = nested && tree?.getReturnActions(state as RootState);
    if (returnActions) {
      for (const action of returnActions) container.dispatch(action);
      return openRoute(routeName, params, 'over');
    }
    const {routes, preloadedRoutes} = state as StackNavigationState<ParamListBase>;
    const isPrepared = !nested && routes.length === 1 && preloadedRoutes.some(({name}) => name === routeName);
    // Replaces the screen, as a reset would render the preloaded screen again.
    if (isPrepared) return container.dispatch(StackActions.replace(routeName, params));
    const entry: RootEntry = nested && tree ? tree.createDrawerEntry(routeName, params) : {name: routeName, params};
    container.dispatch(CommonActions.reset({index: 0, routes: [entry]}));
  },
  goBack,
};

/** Closes the drawer's menu if it is open, or else goes back. Returns `false` if there is nothing to go back to. */
export function goBack(): boolean {
  if (!container.isReady() || !container.canGoBack()) return false;
  const screen = container.getCurrentRoute();
  const [leave, show] = tree?.getBackActions(container.getRootState() as RootState) ?? [CommonActions.goBack()];
  container.dispatch(leave);
  // Stays on the tab if the screen has prevented going back, for example to ask for confirmation.
  if (show && container.getCurrentRoute() !== screen) container.dispatch(show);
  return true;
}

function openRoute(routeName: string, params: OpenRecord, mode: MoveMode) {
  const state = container.getRootState() as RootState;
  const isInRootStack = state.routeNames.includes(routeName);
  const drawerActions = tree?.getOpenActions(state, routeName, params, mode);
  // Throws if a notification is for a screen that this version of the app doesn't have. The user then sees a warning.
  if (mode === 'over' && !drawerActions && !isInRootStack) throw new Error(`There is no screen ${routeName}`);
  const actions = drawerActions ?? (isInRootStack ? getStackActions(state, routeName, params, mode) : []);
  for (const action of actions) container.dispatch(action);
  // Lets a screen that was already open reload its data. A new screen ignores this, as it isn't subscribed yet.
  if (mode === 'over') navigationStore.notifyScreen(container.getCurrentRoute()?.key);
}
