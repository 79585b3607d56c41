/*
 * Renders the children only while the fold is open or moving, with height and opacity tied to its
 * `progress`.
 */
import {type ReactNode, useEffect, useRef, useState} from 'react';
import {Animated, View, type ViewInstance} from 'react-native';
import {FLOATING_BUTTON_SPACE} from '@/components/layout';
import {scrollDownToShowView} from '@/platform/intoView';
import type {Fold} from './useFold';

/** The body of a collapsible card. It slides open, and the page then scrolls it into view. */
export function FoldBody({fold: {isOpen, isMoving, progress}, children}: {fold: Fold; children: ReactNode}) {
  // Measured from the inner view, which the animated height doesn't squeeze: at 200 and a progress
  // of 0.5, the body is 100 high.
  const [height, setHeight] = useState(0);
  const body = useRef<ViewInstance>(null);
  const hasMoved = useRef(false);
  useEffect(() => {
    // `hasMoved` still holds the previous run's `isMoving`, so a card that mounts expanded doesn't
    // scroll the page.
    if (isOpen && !isMoving && hasMoved.current) scrollDownToShowView(body.current, FLOATING_BUTTON_SPACE);
    hasMoved.current = isMoving;
  }, [isOpen, isMoving]);

  if (!isOpen && !isMoving) return null;
  return (
    <Animated.View
      style={isMoving && {height: Animated.multiply(progress, height), opacity: progress, overflow: 'hidden'}}
      aria-hidden={!isOpen}
    >
      <View ref={body} onLayout={({nativeEvent}) => setHeight(nativeEvent.layout.height)}>
        {children}
      </View>
    </Animated.View>
  );
}
