import {useEffect, useEffectEvent, useRef} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

/** The part of the shown height from which on the end counts as reached. */
const NEAR = 0.3;
/** Milliseconds without scrolling after which the list has come to rest. */
const REST = 150;

/**
 * Tells that the end of a list is near, once while the list moves: a long swing brings one page and not all. A list
 * that comes to rest at its end tells it again, since there is nothing left there to be scrolled; so does one that rests
 * there when `onEnd` comes, which may be missing for a while. An empty one begins anew, and rests at its top.
 */
export function useListEnd(onEnd: (() => void) | undefined, isEmpty: boolean) {
  // The end of a list whose height isn't known yet is far.
  const state = useRef({hasTold: false, content: Infinity, seen: 0, shown: 0}).current;
  // The next rows are read from the first one on: the place in the old ones goes with them.
  if (isEmpty) state.seen = state.shown;
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(onEnd);
  latest.current = onEnd;
  useEffect(() => () => clearTimeout(pause.current), []);

  const tell = () => {
    if (state.hasTold) return;
    state.hasTold = true;
    latest.current?.();
  };
  const tellNear = () => {
    if (state.content - state.seen <= state.shown * NEAR) tell();
  };
  const rest = () => {
    pause.current = undefined;
    state.hasTold = false;
    tellNear();
  };
  const restLater = () => {
    clearTimeout(pause.current);
    pause.current = setTimeout(rest, REST);
  };
  const onHeard = useEffectEvent(() => {
    if (!isEmpty) restLater();
  });
  const isHeard = !!onEnd;
  useEffect(() => {
    if (isHeard) onHeard();
  }, [isHeard]);
  return {
    /** Whether the first row may be out of sight. */
    isScrolled: state.seen > state.shown,
    onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
      // A new movement. What was told while the list stood still doesn't count for it.
      if (!pause.current) state.hasTold = false;
      const {contentSize, contentOffset, layoutMeasurement} = nativeEvent;
      state.content = contentSize.height;
      state.shown = layoutMeasurement.height;
      state.seen = contentOffset.y + state.shown;
      restLater();
      tellNear();
    },
    // A page has come while the list moved.
    onContentSizeChange(_: number, height: number) {
      state.content = height;
    },
    // A list that is too short to be scrolled.
    onEndReached: tell,
    onEndReachedThreshold: NEAR,
  };
}
