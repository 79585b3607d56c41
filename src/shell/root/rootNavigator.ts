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

/** The way through the drawers. It loads with them, after the first screen. */
export interface TreeMoves {
  /** The actions that open a route inside the open drawer; nothing when no drawer is open or none knows it. */
  getOpenActions(state: RootState, routeName: string, params: OpenRecord, way: MoveMode): Action[] | undefined;
  /**
   * The way back where it isn't just to the screen below: it closes the menu, or leaves the screen and then shows the
   * tab from which that was opened.
   */
  getBackActions(state: RootState): [leave: Action, show?: Action] | undefined;
  /** The way out of what a notice led to, where the user had begun something else before. */
  getReturnActions(state: RootState): Action[] | undefined;
  /** The root entry of a drawer of the user that shows the route. */
  createDrawerEntry(routeName: string, params: OpenRecord): RootEntry;
}

export const container = createNavigationContainerRef<ParamListBase>();

let tree: TreeMoves | undefined;
export const setTreeMoves = (moves: TreeMoves) => {
  tree = moves;
};

/** Moves through the root stack, and through the drawers once they are loaded. */
export const rootNavigator: Navigator = {
  navigate: (routeName, params) => openRoute(routeName, packParams(params), 'return'),
  returnChoice: (routeName, params) => openRoute(routeName, packParams(params), 'add'),
  push: (routeName, params) => openRoute(routeName, packParams(params), 'push'),
  openOver: (routeName, params) => openRoute(routeName, packParams(params), 'over'),
  prepare: (routeName) => container.dispatch(CommonActions.preload(routeName)),
  reset(routeName, given, nested) {
    const params = packParams(given);
    const state = container.getRootState();
    // Below what a notice led to there may be a long form.
    const ending = nested && tree?.getReturnActions(state as RootState);
    if (ending) {
      for (const action of ending) container.dispatch(action);
      return openRoute(routeName, params, 'over');
    }
    const {routes, preloadedRoutes} = state as StackNavigationState<ParamListBase>;
    const isPrepared = !nested && routes.length === 1 && preloadedRoutes.some(({name}) => name === routeName);
    // A reset would draw it anew.
    if (isPrepared) return container.dispatch(StackActions.replace(routeName, params));
    const entry: RootEntry = nested && tree ? tree.createDrawerEntry(routeName, params) : {name: routeName, params};
    container.dispatch(CommonActions.reset({index: 0, routes: [entry]}));
  },
  goBack,
};

/** Closes the menu or the active screen. Tells whether there was a way back. */
export function goBack(): boolean {
  if (!container.isReady() || !container.canGoBack()) return false;
  const screen = container.getCurrentRoute();
  const [leave, show] = tree?.getBackActions(container.getRootState() as RootState) ?? [CommonActions.goBack()];
  container.dispatch(leave);
  // A screen may keep the user.
  if (show && container.getCurrentRoute() !== screen) container.dispatch(show);
  return true;
}

function openRoute(routeName: string, params: OpenRecord, way: MoveMode) {
  const state = container.getRootState() as RootState;
  const isOwn = state.routeNames.includes(routeName);
  const inDrawer = tree?.getOpenActions(state, routeName, params, way);
  // The server may name a screen that this version doesn't have.
  if (way === 'over' && !inDrawer && !isOwn) throw new Error(`There is no screen ${routeName}`);
  const actions = inDrawer ?? (isOwn ? getStackActions(state, routeName, params, way) : []);
  for (const action of actions) container.dispatch(action);
  // A screen that opens only now hears nothing of it.
  if (way === 'over') navigationStore.notifyScreen(container.getCurrentRoute()?.key);
}
