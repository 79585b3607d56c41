import {CommonActions, DrawerActions, StackActions, TabActions} from '@react-navigation/native';
import {sessionStore} from '@/core/session/sessionStore';
import {container, type RootEntry, type RootState, type TreeMoves} from '../root/rootNavigator';
import {type Action, floorOf, isInterruption, stackMove} from '../root/stackMoves';
import {resolve} from './resolve';
import {type DrawerName, drawerTabs, holds, stacks, type TabName} from './routes';

const shown = (state: RootState | RootEntry['state']) => state?.routes[state.index ?? state.routes.length - 1];

/** The tabs of the open drawer, and whether its menu lies over them. */
function openTabs(state: RootState) {
  const drawer = shown(state);
  const names = drawerTabs[drawer?.name as DrawerName] as readonly TabName[] | undefined;
  const tabs = shown(drawer?.state)?.state;
  const isMenuOpen = (drawer?.state?.history as {type: string}[] | undefined)?.some(({type}) => type === 'drawer');
  return names && tabs && {names, tabs, current: names.indexOf(shown(tabs)?.name as TabName), isMenuOpen};
}

/** The open screens that were opened from another tab, by their places on the stacks of their own. */
let visits: {from: TabName; tab: TabName; place: number}[] = [];

const visitAt = (own: TabName, at?: number) => visits.find(({tab, place}) => tab === own && place === at);

/** Whether the screen in view was opened by a notice or from another tab: "back" leads to what the user was doing. */
export function isOpenedOver() {
  if (!container.isReady()) return false;
  const stack = shown(openTabs(container.getRootState() as RootState)?.tabs)?.state;
  return stack !== undefined && floorOf(stack) === stack.routes.length - 1;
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
    const from = names[current];
    const jump = (inside?: object) => ({...TabActions.jumpTo(tab, inside), target: tabs.key});
    const stack = tabs.routes.find(({name}) => name === tab)?.state;
    const {place, isOpen, action} = stack
      ? // Who comes from another tab takes nothing away here.
        stackMove(stack, routeName, params, way, tab === from ? undefined : stack.routes.length)
      : // A tab that was never shown builds its stack with the screen on top of its first one.
        {place: 1, isOpen: false, action: jump({screen: routeName, params, initial: false})};

    if (isTab || !place) visits = [];
    else {
      // Back on the screen of a visit, its tab is still to be returned to.
      const isSame = isOpen && tab === from;
      visits = visits.filter((visit) => visit.tab !== tab || visit.place < place || (isSame && visit.place === place));
      if (tab !== from) visits.push({from, tab, place});
    }

    if (isTab) return [jump()];
    return [...(tab !== from && stack ? [jump()] : []), ...(action ? [action] : [])];
  },

  back(state) {
    const opened = openTabs(state);
    if (!opened) return undefined;
    const {names, tabs, current, isMenuOpen} = opened;
    if (isMenuOpen) return [DrawerActions.closeDrawer()];
    const visit = visitAt(names[current], shown(tabs)?.state?.index);
    return visit && [CommonActions.goBack(), {...TabActions.jumpTo(visit.from), target: tabs.key}];
  },

  end(state) {
    const opened = openTabs(state);
    if (!opened) return undefined;
    const {names, tabs, current} = opened;
    const left = new Map(tabs.routes.map(({name, state}) => [name, state?.routes.length ?? 1]));
    const ways: Action[] = [];
    // The work may have led through several tabs since the notice.
    for (let tab: TabName | undefined = names[current]; tab; ) {
      const stack = tabs.routes.find(({name}) => name === tab)?.state;
      const floor = stack ? floorOf(stack) : -1;
      if (!stack || floor < 0) break;
      ways.push({...StackActions.pop(stack.routes.length - floor), target: stack.key});
      left.set(tab, floor);
      const from: TabName | undefined = visitAt(tab, floor)?.from;
      if (from) ways.push({...TabActions.jumpTo(from), target: tabs.key});
      tab = isInterruption(stack.routes[floor].key) ? undefined : from;
    }
    // Where nothing else was begun, a reset does as well.
    return ways.length && [...left.values()].some((screens) => screens > 1) ? ways : undefined;
  },

  drawerShowing(routeName, params) {
    visits = [];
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
