import {CommonActions, DrawerActions, StackActions, TabActions} from '@react-navigation/native';
import {dispatch, goBack, route} from '@/core/navigation/navigate';
import {sessionStore} from '@/core/session/sessionStore';
import {container, type RootEntry, type RootState, type TreeMoves} from '../root/rootNavigator';
import {
  type Action,
  findLastIndexWithOpening,
  getOpening,
  getStackActions,
  paramsWithOpening,
  type Stack,
} from '../root/stackMoves';
import {findTab} from './findTab';
import {type DrawerName, drawerTabs, hasScreen, stacks, type TabName} from './routes';

type AnyState = RootState | RootEntry['state'];

const getActiveRoute = (state: AnyState) => state?.routes[state.index ?? state.routes.length - 1];

/**
 * Returns the tabs of the visible drawer navigator, the index of the current tab, and whether the drawer's menu is
 * open. Returns `undefined` if no drawer navigator is visible.
 */
function getOpenTabs(state: RootState) {
  const drawer = getActiveRoute(state);
  const names = drawerTabs[drawer?.name as DrawerName] as readonly TabName[] | undefined;
  const tabs = getActiveRoute(drawer?.state)?.state;
  const isMenuOpen = (drawer?.state?.history as {type: string}[] | undefined)?.some(({type}) => type === 'drawer');
  return names && tabs && {names, tabs, current: names.indexOf(getActiveRoute(tabs)?.name as TabName), isMenuOpen};
}

const getVisibleStack = (tabs: AnyState): Stack['routes'] => getActiveRoute(tabs)?.state?.routes ?? [];

/** Returns the `Opening` of the visible screen; `undefined` if it has none, or if it is the first screen of its tab. */
function getVisibleOpening(tabs: AnyState) {
  const routes = getVisibleStack(tabs);
  return findLastIndexWithOpening(routes) === routes.length - 1 ? getOpening(routes.at(-1)) : undefined;
}

/** Goes back from the plan selection or the payment of a quotation, usually to the waiting list. */
export function returnToWaitingList() {
  const tabs = getOpenTabs(container.getRootState() as RootState)?.tabs;
  const routes = getVisibleStack(tabs);
  // If the visible screen was opened by a notification or from another tab, the user returns to what they were doing.
  if (getVisibleOpening(tabs)) return goBack();
  // Goes back to the waiting list if it is still open, so that it looks as the user left it.
  const isOpen = routes.findLastIndex(({name}) => name === 'Wait') >= Math.max(findLastIndexWithOpening(routes), 0);
  return isOpen ? route('Wait') : dispatch('Wait', {}, true);
}

export const treeMoves: TreeMoves = {
  getOpenActions(state, routeName, params, mode) {
    const opened = getOpenTabs(state);
    if (!opened) return undefined;
    const {names, tabs, current, isMenuOpen} = opened;
    const target = findTab({names, current}, routeName);
    if (!target) return undefined;

    const {tab, isTab} = target;
    const jump = (inside?: object) => ({...TabActions.jumpTo(tab, inside), target: tabs.key});
    // Closes the menu, which would otherwise cover a screen that a notification opens.
    const closeMenu = isMenuOpen ? [DrawerActions.closeDrawer()] : [];
    if (isTab) return [...closeMenu, jump()];
    const from = tab === names[current] ? undefined : names[current];
    const stack = tabs.routes.find(({name}) => name === tab)?.state;
    // A tab that has never been shown has no stack yet. It opens with its first screen, and the new screen on top.
    if (!stack)
      return [...closeMenu, jump({screen: routeName, params: paramsWithOpening(params, mode, from), initial: false})];
    return [...closeMenu, ...(from ? [jump()] : []), ...getStackActions(stack, routeName, params, mode, from)];
  },

  getBackActions(state) {
    const opened = getOpenTabs(state);
    if (!opened) return undefined;
    const {tabs, isMenuOpen} = opened;
    if (isMenuOpen) return [DrawerActions.closeDrawer()];
    const from = getVisibleOpening(tabs)?.from;
    return from ? [CommonActions.goBack(), {...TabActions.jumpTo(from), target: tabs.key}] : undefined;
  },

  getReturnActions(state) {
    const opened = getOpenTabs(state);
    if (!opened) return undefined;
    const {names, tabs, current} = opened;
    const stacksByTab = new Map<string, Stack>(tabs.routes.map(({name, state}) => [name, state ?? {routes: []}]));
    const actions: Action[] = [];

    // Closes the screens that cover the interrupted work, tab by tab. The loop ends after a screen that was opened in
    // the mode `over`, e.g. by a notification, as the interruption began there.
    let tab: string | undefined = names[current];
    while (tab) {
      const stack: Stack = stacksByTab.get(tab)!;
      const floor = findLastIndexWithOpening(stack.routes);
      if (floor < 0) break;
      const {from, isInterruption} = getOpening(stack.routes[floor])!;
      actions.push({...StackActions.pop(stack.routes.length - floor), target: stack.key});
      if (from) actions.push({...TabActions.jumpTo(from), target: tabs.key});
      stacksByTab.set(tab, {...stack, routes: stack.routes.slice(0, floor)});
      tab = isInterruption ? undefined : from;
    }

    // No work was interrupted if only the first screen of each tab would stay open.
    const hasOpenWork = [...stacksByTab.values()].some(({routes}) => routes.length > 1);
    return actions.length && hasOpenWork ? actions : undefined;
  },

  createDrawerEntry(routeName, params) {
    const tabOf = (name: DrawerName) => drawerTabs[name].findIndex((tab) => hasScreen(tab, routeName));
    // Uses the referrers' own navigator if it has the screen. The main one would show them the agents' home screen.
    const name = sessionStore.isTeam && tabOf('TeamDrawer') >= 0 ? 'TeamDrawer' : 'MainDrawer';
    const tabNames: readonly TabName[] = drawerTabs[name];
    const index = Math.max(0, tabOf(name));
    const first = stacks[tabNames[index]][0].name;
    const stack = routeName === first ? [{name: first, params}] : [{name: first}, {name: routeName, params}];
    const tabs = tabNames.map((tab, i) =>
      i === index ? {name: tab, state: {index: stack.length - 1, routes: stack}} : {name: tab},
    );
    const drawer = {name: 'HomeDrawer', state: {index, routes: tabs}};
    return {name, state: {routes: [drawer]}} as RootEntry;
  },
};
