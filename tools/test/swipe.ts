import {fireEvent} from '@testing-library/react-native';
import type {ReactTestInstance} from 'react-test-renderer';

/** Milliseconds between two positions of a scrolling page. */
const FRAME = 16;
/** The smallest `scrollEventThrottle` that has an effect on a phone, in milliseconds. */
const SHORTEST = 17;

/**
 * Scrolls the page around `part` from position to position. As on a phone, `scrollEventThrottle` suppresses some of the
 * scroll events, possibly even the last one.
 */
export function swipe(part: ReactTestInstance, positions: number[], {shown, whole}: {shown: number; whole: number}) {
  let page = part;
  while (String(page.type) !== 'RCTScrollView' && page.parent) page = page.parent;
  let since = Number.POSITIVE_INFINITY;
  for (const y of positions) {
    if ((page.props.scrollEventThrottle ?? 0) < Math.max(SHORTEST, since)) {
      const [contentSize, layoutMeasurement] = [whole, shown].map((height) => ({width: 375, height}));
      fireEvent.scroll(page, {nativeEvent: {contentOffset: {x: 0, y}, contentSize, layoutMeasurement}});
      since = 0;
    }
    since += FRAME;
  }
}
