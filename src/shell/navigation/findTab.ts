import {hasScreen, type TabName} from './routes';

/** The tabs of the open drawer. */
interface OpenTabs {
  names: readonly TabName[];
  current: number;
}

/**
 * Finds the tab on which to open a route; `undefined` if no tab has it. If several tabs have the route, the current tab
 * is preferred, so that the user stays there. `isTab` is set if the route is itself a tab.
 */
export function findTab({names, current}: OpenTabs, routeName: string): {tab: TabName; isTab: boolean} | undefined {
  const own = names.find((name) => name === routeName);
  if (own) return {tab: own, isTab: true};
  const here = names[current];
  const tab = [here, ...names.filter((name) => name !== here)].find((name) => hasScreen(name, routeName));
  return tab && {tab, isTab: false};
}
