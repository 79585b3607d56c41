import {CommonActions, DrawerActions, StackActions, TabActions} from '@react-navigation/native';
import {dispatch, goBack, route} from '@/core/navigation/navigate';
import {sessionStore} from '@/core/session/sessionStore';
import {container, type RootEntry, type RootState, type TreeMoves} from '../root/rootNavigator';
import {type Action, floorOf, opening, openingOf, type Stack, stackMove} from '../root/stackMoves';
import {resolve} from './resolve';
import {type DrawerName, drawerTabs, holds, stacks, type TabName} from './routes';

type AnyState = RootState | RootEntry['state'];

const shown = (state: AnyState) => state?.routes[state.index ?? state.routes.length - 1];

/** The tabs of the open drawer, and whether its menu lies over them. */
function openTabs(state: RootState) {
  const drawer = shown(state);
  const names = drawerTabs[drawer?.name as DrawerName] as readonly TabName[] | undefined;
  const tabs = shown(drawer?.state)?.state;
  const isMenuOpen = (drawer?.state?.history as {type: string}[] | undefined)?.some(({type}) => type === 'drawer');
  return names && tabs && {names, tabs, current: names.indexOf(shown(tabs)?.name as TabName), isMenuOpen};
}

const stackInView = (tabs: AnyState): Stack['routes'] => shown(tabs)?.state?.routes ?? [];

/** How the screen in view was opened, if it lies over something else. */
function openingInView(tabs: AnyState) {
  const routes = stackInView(tabs);
  return floorOf(routes) === routes.length - 1 ? openingOf(routes.at(-1)) : undefined;
}

/** The way back from a quotation that waits for its payment. */
export function toWaitingList() {
  const tabs = openTabs(container.getRootState() as RootState)?.tabs;
  const routes = stackInView(tabs);
  // A notice or another tab led here: users go on with what they were doing.
  if (openingInView(tabs)) return goBack();
  // Where the work came by the list, that still stands as it was left.
  const isOpen = routes.findLastIndex(({name}) => name === 'Wait') >= Math.max(floorOf(routes), 0);
  return isOpen ? route('Wait') : dispatch('Wait', {}, true);
}

/** Finds the way to a screen of the drawers from what is open in them, and back. */
export const treeMoves: TreeMoves = {
  open(state, routeName, params, way) {
    const opened = openTabs(state);
    if (!opened) return undefined;
    const {names, tabs, current} = opened;
    const target = resolve({names, current}, routeName);
    if (!target) return undefined;

    const {tab, isTab} = target;
    const jump = (inside?: object) => ({...TabActions.jumpTo(tab, inside), target: tabs.key});
    if (isTab) return [jump()];
    const from = tab === names[current] ? undefined : names[current];
    const stack = tabs.routes.find(({name}) => name === tab)?.state;
    // A tab that was never shown builds its stack with the screen on top of its first one.
    if (!stack) return [jump({screen: routeName, params: opening(params, way, from), initial: false})];
    return [...(from ? [jump()] : []), ...stackMove(stack, routeName, params, way, from)];
  },

  back(state) {
    const opened = openTabs(state);
    if (!opened) return undefined;
    const {tabs, isMenuOpen} = opened;
    if (isMenuOpen) return [DrawerActions.closeDrawer()];
    const from = openingInView(tabs)?.from;
    return from ? [CommonActions.goBack(), {...TabActions.jumpTo(from), target: tabs.key}] : undefined;
  },

  end(state) {
    const opened = openTabs(state);
    if (!opened) return undefined;
    const {names, tabs, current} = opened;
    const stacksByTab = new Map<string, Stack>(tabs.routes.map(({name, state}) => [name, state ?? {routes: []}]));
    const actions: Action[] = [];

    // The user may have come through several tabs since the notification.
    let tab: string | undefined = names[current];
    while (tab) {
      const stack: Stack = stacksByTab.get(tab)!;
      const floor = floorOf(stack.routes);
      if (floor < 0) break;
      const {from, isNotice} = openingOf(stack.routes[floor])!;
      actions.push({...StackActions.pop(stack.routes.length - floor), target: stack.key});
      if (from) actions.push({...TabActions.jumpTo(from), target: tabs.key});
      stacksByTab.set(tab, {...stack, routes: stack.routes.slice(0, floor)});
      tab = isNotice ? undefined : from;
    }

    // If nothing else remains open, a reset does as well.
    const hasOpenWork = [...stacksByTab.values()].some(({routes}) => routes.length > 1);
    return actions.length && hasOpenWork ? actions : undefined;
  },

  drawerShowing(routeName, params) {
    const tabOf = (name: DrawerName) => drawerTabs[name].findIndex((tab) => holds(tab, routeName));
    // The main drawer would show referrers the home screen of agents.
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
