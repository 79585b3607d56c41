import {useEffect, useEffectEvent, useRef} from 'react';
import type {NativeScrollEvent, NativeSyntheticEvent} from 'react-native';

/** The distance to the end at which `onEnd` is called, as a share of the list's height. */
const NEAR = 0.3;
/** Milliseconds without scrolling after which the list has come to rest. */
const REST = 150;

/**
 * Calls `onEnd` near the end of a list, once for each movement: a long swing loads one page and not all. A list that
 * comes to rest at its end calls it again, since nothing is left there to be scrolled. So does one that rests there when
 * `onEnd`, which may be missing for a while, is passed again. Rows that follow an empty list are read from the top.
 */
export function useListEnd(onEnd: (() => void) | undefined, isEmpty: boolean) {
  // `bottom` is how far down the content is visible. Until the content's height is known, its end is far.
  const list = useRef({contentHeight: Infinity, height: 0, bottom: 0, hasCalled: false}).current;
  if (isEmpty) list.bottom = list.height;
  /** Set while the list moves. */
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
    /** Whether the first row may be out of sight. */
    isScrolled: list.bottom > list.height,
    onScroll({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) {
      // With a new movement, a call while the list stood still no longer counts.
      if (!restTimer.current) list.hasCalled = false;
      const {contentSize, contentOffset, layoutMeasurement} = nativeEvent;
      list.contentHeight = contentSize.height;
      list.height = layoutMeasurement.height;
      list.bottom = contentOffset.y + list.height;
      awaitRest();
      callNearEnd();
    },
    // A page can arrive while the list moves.
    onContentSizeChange(_: number, height: number) {
      list.contentHeight = height;
    },
    // For a list that is too short to be scrolled.
    onEndReached: callOnce,
    onEndReachedThreshold: NEAR,
  };
}
