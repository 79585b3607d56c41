import {hasScreen, type TabName} from './routes';

/** The tabs of the open drawer. */
interface OpenTabs {
  names: readonly TabName[];
  current: number;
}

/**
 * Finds the tab on which to open a route; `undefined` if no tab has it. `isTab` is set if the route is itself a tab,
 * which is then shown as it was left. The current tab is preferred, so that shared screens open on top of the current
 * screen. The other tabs are searched in their order.
 */
export function findTab({names, current}: OpenTabs, routeName: string): {tab: TabName; isTab: boolean} | undefined {
  const own = names.find((name) => name === routeName);
  if (own) return {tab: own, isTab: true};
  const here = names[current];
  const tab = [here, ...names.filter((name) => name !== here)].find((name) => hasScreen(name, routeName));
  return tab && {tab, isTab: false};
}
