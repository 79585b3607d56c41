import {CommonActions, DrawerActions, TabActions} from '@react-navigation/native';
import {sessionStore} from '@/core/session/sessionStore';
import type {RootEntry, RootState, TreeMoves} from '../root/rootNavigator';
import {stackMove} from '../root/stackMoves';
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
      ? stackMove(stack, routeName, params, way, tab !== from)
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
    const place = shown(tabs)?.state?.index;
    const visit = visits.find(({tab, place: at}) => tab === names[current] && at === place);
    return visit && [CommonActions.goBack(), {...TabActions.jumpTo(visit.from), target: tabs.key}];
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
