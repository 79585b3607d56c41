import {holds, type TabName} from './routes';

/** The tabs of the open drawer, with the screens on the stack of each tab that was shown. */
export interface OpenTabs {
  names: readonly TabName[];
  current: number;
  open: Partial<Record<TabName, readonly string[]>>;
}

/** Where a route name leads: to a tab as it was left, back to an open screen, or to a new screen of a tab. */
export type Target = {tab: TabName; how: 'show' | 'return' | 'open'};

/**
 * The current tab takes every screen that its stack holds, so shared screens open on top of what is showing.
 * The other tabs follow in their order. Nothing is returned for a name that no tab knows.
 */
export function resolve({names, current, open}: OpenTabs, routeName: string): Target | undefined {
  const shown = names.find((name) => name === routeName);
  if (shown) return {tab: shown, how: 'show'};
  const here = names[current];
  const tab = [here, ...names.filter((name) => name !== here)].find((name) => holds(name, routeName));
  return tab && {tab, how: open[tab]?.includes(routeName) ? 'return' : 'open'};
}
