import {TabActions} from '@react-navigation/native';
import {sessionStore} from '@/core/session/sessionStore';
import {openOn, type RootEntry, type RootState, type TreeMoves} from '../root/rootNavigator';
import {resolve} from './resolve';
import {type DrawerName, drawerTabs, holds, stacks, type TabName} from './routes';

const shown = (state: RootState | RootEntry['state']) => state?.routes[state.index ?? state.routes.length - 1];

/** Finds the way to a screen of the drawers from what is open in them. */
export const treeMoves: TreeMoves = {
  open(state, routeName, params, always) {
    const drawer = shown(state);
    const names = drawerTabs[drawer?.name as DrawerName] as readonly TabName[] | undefined;
    const tabs = shown(drawer?.state)?.state;
    if (!names || !tabs) return undefined;

    const stackOf = (tab: TabName) => tabs.routes.find(({name}) => name === tab)?.state;
    const current = names.indexOf(shown(tabs)?.name as TabName);
    const open = Object.fromEntries(names.map((tab) => [tab, stackOf(tab)?.routes.map(({name}) => name) ?? []]));
    const target = resolve({names, current, open}, routeName);
    if (!target) return undefined;

    const jump = (inside?: object) => ({...TabActions.jumpTo(target.tab, inside), target: tabs.key});
    if (target.how === 'show') return [jump()];
    const stack = stackOf(target.tab);
    // A tab that was never shown builds its stack with the screen on top of its first one.
    if (!stack) return [jump({screen: routeName, params, initial: false})];
    const opening = openOn(stack, routeName, params, always);
    return target.tab === names[current] ? [opening] : [jump(), opening];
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
