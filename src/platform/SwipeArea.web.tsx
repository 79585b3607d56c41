import {type ReactNode, useRef} from 'react';

const FARTHEST_CLICK = 10;

/** In a browser a click follows a swipe with the mouse. It isn't meant for what lies under the pointer. */
export function SwipeArea({children}: {children: ReactNode}) {
  const start = useRef({x: 0, y: 0});
  return (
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
  );
}
