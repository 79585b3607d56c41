import {useEffect, useEffectEvent, useRef} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

/** The distance to the end at which `onEnd` is called, as a share of the list's visible height. */
const NEAR = 0.3;
/** The list is at rest after this many milliseconds without scrolling. */
const REST = 150;

/**
 * Calls `onEnd` near the end of a list: once per scroll movement, so that a fast scroll loads only one page, and once
 * more if the list comes to rest there. An empty list is treated as scrolled to the top.
 */
export function useListEnd(onEnd: (() => void) | undefined, rowCount: number) {
  // `bottom` is the distance from the top of the content to the lower edge of its visible part. `contentHeight` is
  // infinite until it has been measured, so that the end doesn't seem to be near.
  const list = useRef({contentHeight: Infinity, height: 0, bottom: 0, rowCount, hasCalled: false}).current;
  const isEmpty = rowCount === 0;
  if (isEmpty) list.bottom = list.height;
  // New rows may leave the list too short to scroll, so the next page has to load without a scroll movement.
  if (rowCount !== list.rowCount && list.bottom <= list.height) list.hasCalled = false;
  list.rowCount = rowCount;
  /** Runs until the list has come to rest. `undefined` after that. */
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
      // If the list was at rest, this is a new scroll movement, which may call `onEnd` again.
      if (!restTimer.current) list.hasCalled = false;
      const {contentSize, contentOffset, layoutMeasurement} = nativeEvent;
      list.contentHeight = contentSize.height;
      list.height = layoutMeasurement.height;
      list.bottom = contentOffset.y + list.height;
      awaitRest();
      callNearEnd();
    },
    // Updates the height when a page is added. Otherwise, the end would still seem near, and another page would load.
    onContentSizeChange(_: number, height: number) {
      list.contentHeight = height;
    },
    // Needed for a list that is too short to scroll, and so never calls `onScroll`.
    onEndReached: callOnce,
    onEndReachedThreshold: NEAR,
  };
}
