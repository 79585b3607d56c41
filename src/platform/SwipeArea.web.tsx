import {type ReactNode, useRef} from 'react';
import {View} from 'react-native';

const FARTHEST_CLICK = 10;

const never = () => false;

/**
 * Wraps swipeable content. In browsers, a swipe with the mouse ends with a click, which mustn't press the element under
 * the pointer.
 */
export function SwipeArea({children}: {children: ReactNode}) {
  const start = useRef({x: 0, y: 0});
  return (
    // If the mouse moves from one button to another during a swipe, React Native Web doesn't let the outermost view
    // with a responder handler take over the gesture. So this view has a handler, too, and the swipeable content inside
    // it can take over.
    <View onStartShouldSetResponder={never} style={{display: 'contents'}}>
      <div
        style={{display: 'contents'}}
        onPointerDownCapture={({clientX, clientY}) => {
          start.current = {x: clientX, y: clientY};
        }}
        onClickCapture={(event) => {
          const {x, y} = start.current;
          // `detail` is 0 for clicks that are triggered by the keyboard.
          const isSwipe = event.detail > 0 && Math.hypot(event.clientX - x, event.clientY - y) > FARTHEST_CLICK;
          if (isSwipe) event.stopPropagation();
        }}
      >
        {children}
      </div>
    </View>
  );
}
