import type {HostInstance, ScrollViewInstance, ViewInstance} from 'react-native';

const topOf = (view: HostInstance | null) =>
  new Promise<number>((resolve) => (view ? view.measureInWindow((_x, y) => resolve(y)) : resolve(0)));

/**
 * How far below the beginning of a page some of its views begin. They are measured now: a browser doesn't tell when
 * something above a view grows and moves it.
 */
export async function measureTops(page: ScrollViewInstance, views: readonly ViewInstance[]): Promise<number[]> {
  const [start, ...tops] = await Promise.all([page.getInnerViewRef(), ...views].map(topOf));
  return tops.map((top) => top - start);
}
