import {useEffect, useEffectEvent, useRef} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

/** The distance to the end at which `onEnd` is called, as a share of the list's height. */
const NEAR = 0.3;
/** Milliseconds without scrolling after which the list has come to rest. */
const REST = 150;

/**
 * Calls `onEnd` near the end of a list, once per scroll movement, so that a fast scroll loads only one page. Calls it
 * again if the list comes to rest there, or is there when `onEnd` is passed again after it was `undefined`. While the
 * list is empty (`isEmpty`), its scroll position is reset, as new rows start at the top.
 */
export function useListEnd(onEnd: (() => void) | undefined, isEmpty: boolean) {
  // `bottom` is how far down the content is visible. Until the height of the content is known, its end is infinitely
  // far away.
  const list = useRef({contentHeight: Infinity, height: 0, bottom: 0, hasCalled: false}).current;
  if (isEmpty) list.bottom = list.height;
  /** Set until the list has come to rest. */
  const restTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(onEnd);
  latest.current = onEnd;
  useEffect(() => () => clearTimeout(restTimer.current), []);

  const callOnce = () => {
    if (list.hasCalled) return;
    list.hasCalled = true;
    latest.current?.();
  };
  const callNearEnd = () => {
    if (list.contentHeight - list.bottom <= list.height * NEAR) callOnce();
  };
  const handleRest = () => {
    restTimer.current = undefined;
    list.hasCalled = false;
    callNearEnd();
  };
  const awaitRest = () => {
    clearTimeout(restTimer.current);
    restTimer.current = setTimeout(handleRest, REST);
  };

  const handleNewCallback = useEffectEvent(() => {
    if (!isEmpty) awaitRest();
  });
  const hasCallback = !!onEnd;
  useEffect(() => {
    if (hasCallback) handleNewCallback();
  }, [hasCallback]);

  return {
    /** Whether the user has scrolled down. */
    isScrolled: list.bottom > list.height,
    onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
      // A new movement may call `onEnd` again, even if it was called while the list was at rest.
      if (!restTimer.current) list.hasCalled = false;
      const {contentSize, contentOffset, layoutMeasurement} = nativeEvent;
      list.contentHeight = contentSize.height;
      list.height = layoutMeasurement.height;
      list.bottom = contentOffset.y + list.height;
      awaitRest();
      callNearEnd();
    },
    // Updates the height when a page arrives, as the user may not scroll afterwards.
    onContentSizeChange(_: number, height: number) {
      list.contentHeight = height;
    },
    // Needed for a list that is too short to scroll, and so never calls `onScroll`.
    onEndReached: callOnce,
    onEndReachedThreshold: NEAR,
  };
}
