import {useRef} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';
import {currentTime} from '@/core/clock';

/** The part of the shown height from which on the end counts as reached. */
const NEAR = 0.3;
/** Milliseconds without scrolling after which the list has come to rest. */
const REST = 150;

/**
 * Tells that the end of a list is near, at most once until the list rests: a long swing brings one page and not all.
 * A list that rests at its end tells it again with the next scroll, so that nobody is stuck there.
 */
export function useListEnd(onEnd: (() => void) | undefined) {
  const state = useRef({hasTold: false, lastScroll: 0}).current;
  const tell = () => {
    if (state.hasTold) return;
    state.hasTold = true;
    onEnd?.();
  };
  return {
    onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
      const now = currentTime().getTime();
      if (now - state.lastScroll > REST) state.hasTold = false;
      state.lastScroll = now;
      const {contentSize, contentOffset, layoutMeasurement} = nativeEvent;
      const rest = contentSize.height - contentOffset.y - layoutMeasurement.height;
      if (rest <= layoutMeasurement.height * NEAR) tell();
    },
    // A list that is too short to be scrolled.
    onEndReached: tell,
    onEndReachedThreshold: NEAR,
  };
}
