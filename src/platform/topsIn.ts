import type {ScrollView, View} from 'react-native';

/** The types of the library lack it. */
type Page = ScrollView & {getInnerViewRef(): View | null};

const topOf = (view: View | null) =>
  new Promise<number>((resolve) => (view ? view.measureInWindow((_x, y) => resolve(y)) : resolve(0)));

/**
 * How far below the beginning of a page some of its views begin. They are measured now: a browser doesn't tell when
 * something above a view grows and moves it.
 */
export async function topsIn(page: ScrollView, views: readonly View[]): Promise<number[]> {
  const [start, ...tops] = await Promise.all([(page as Page).getInnerViewRef(), ...views].map(topOf));
  return tops.map((top) => top - start);
}
