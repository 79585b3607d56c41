import {type ReactNode, useRef} from 'react';
import {View} from 'react-native';

const FARTHEST_CLICK = 10;

const never = () => false;

/**
 * Wraps swipeable content. Ignores the click that browsers send after a swipe with the mouse, as it would press the
 * element under the pointer.
 */
export function SwipeArea({children}: {children: ReactNode}) {
  const start = useRef({x: 0, y: 0});
  return (
    // Without a responder handler around the content, React Native Web would ignore mouse swipes across buttons.
    <View onStartShouldSetResponder={never} style={{display: 'contents'}}>
      <div
        style={{display: 'contents'}}
        onPointerDownCapture={({clientX, clientY}) => {
          start.current = {x: clientX, y: clientY};
        }}
        onClickCapture={(event) => {
          const {x, y} = start.current;
          // Clicks that are triggered by the keyboard have a `detail` of 0, and are never ignored.
          const isSwipe = event.detail > 0 && Math.hypot(event.clientX - x, event.clientY - y) > FARTHEST_CLICK;
          if (isSwipe) event.stopPropagation();
        }}
      >
        {children}
      </div>
    </View>
  );
}
