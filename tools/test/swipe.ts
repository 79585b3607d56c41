import {fireEvent} from '@testing-library/react-native';
import type {ReactTestInstance} from 'react-test-renderer';

/** Milliseconds between two places of a page that moves. */
const FRAME = 16;
/** The shortest time for which a phone leaves out events. */
const SHORTEST = 17;

/**
 * Moves the page around a part from place to place, as a phone tells it: within the page's `scrollEventThrottle` after
 * an event no other one comes, not even for the place where the page stops.
 */
export function swipe(part: ReactTestInstance, places: number[], {shown, whole}: {shown: number; whole: number}) {
  let page = part;
  while (String(page.type) !== 'RCTScrollView' && page.parent) page = page.parent;
  let since = Number.POSITIVE_INFINITY;
  for (const y of places) {
    if ((page.props.scrollEventThrottle ?? 0) < Math.max(SHORTEST, since)) {
      const [contentSize, layoutMeasurement] = [whole, shown].map((height) => ({width: 375, height}));
      fireEvent.scroll(page, {nativeEvent: {contentOffset: {x: 0, y}, contentSize, layoutMeasurement}});
      since = 0;
    }
    since += FRAME;
  }
}
