import type {HostInstance, ScrollViewInstance, ViewInstance} from 'react-native';

const topOf = (view: HostInstance | null) =>
  new Promise<number>((resolve) => (view ? view.measureInWindow((_x, y) => resolve(y)) : resolve(0)));

/**
 * Returns the distance of each view from the top of the page's content. Measures on demand, because browsers don't
 * report that a view has moved when something above it grows.
 */
export async function measureTops(page: ScrollViewInstance, views: readonly ViewInstance[]): Promise<number[]> {
  const [start, ...tops] = await Promise.all([page.getInnerViewRef(), ...views].map(topOf));
  return tops.map((top) => top - start);
}
