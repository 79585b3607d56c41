import {type ReactNode, useRef} from 'react';
import {View} from 'react-native';

const FARTHEST_CLICK = 10;

const never = () => false;

/**
 * Stands around what is swiped. In a browser a click follows a swipe with the mouse; it isn't meant for what lies under
 * the pointer.
 */
export function SwipeArea({children}: {children: ReactNode}) {
  const start = useRef({x: 0, y: 0});
  return (
    // A mouse soon leaves the button on which a swipe begins. What is swiped is only asked then if it lies in another
    // part that is asked, too.
    <View onStartShouldSetResponder={never} style={{display: 'contents'}}>
      <div
        style={{display: 'contents'}}
        onPointerDownCapture={({clientX, clientY}) => {
          start.current = {x: clientX, y: clientY};
        }}
        onClickCapture={(event) => {
          const {x, y} = start.current;
          // The keyboard clicks without a pointer.
          const isSwipe = event.detail > 0 && Math.hypot(event.clientX - x, event.clientY - y) > FARTHEST_CLICK;
          if (isSwipe) event.stopPropagation();
        }}
      >
        {children}
      </div>
    </View>
  );
}
