import {hasScreen, type TabName} from './routes';

/** The tabs of the active drawer navigator. `current` is the index of the active tab. */
interface OpenTabs {
  names: readonly TabName[];
  current: number;
}

/**
 * Finds the tab on which to open a route, preferably the current one. Returns `undefined` if no tab has the route.
 * `isTab` is set if the route is itself a tab.
 */
export function findTab({names, current}: OpenTabs, routeName: string): {tab: TabName; isTab: boolean} | undefined {
  const own = names.find((name) => name === routeName);
  if (own) return {tab: own, isTab: true};
  const here = names[current];
  const tab = [here, ...names.filter((name) => name !== here)].find((name) => hasScreen(name, routeName));
  return tab && {tab, isTab: false};
}
