import {hasScreen, type TabName} from './routes';

/** The tabs of the open drawer. */
interface OpenTabs {
  names: readonly TabName[];
  current: number;
}

/**
 * The tab to which a route name leads: as it was left when the name is its own, otherwise with that screen. The current
 * tab takes every screen that its stack holds, so shared screens open on top of what is showing. The other tabs follow in
 * their order. Nothing is returned for a name that no tab knows.
 */
export function findTab({names, current}: OpenTabs, routeName: string): {tab: TabName; isTab: boolean} | undefined {
  const own = names.find((name) => name === routeName);
  if (own) return {tab: own, isTab: true};
  const here = names[current];
  const tab = [here, ...names.filter((name) => name !== here)].find((name) => hasScreen(name, routeName));
  return tab && {tab, isTab: false};
}
