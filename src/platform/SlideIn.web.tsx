import {type ReactNode, useLayoutEffect, useRef} from 'react';

const DISTANCE = 24;
const DURATION = 200;

/**
 * Lets a screen slide in when it opens, unless the user prefers reduced motion. Doesn't use a CSS animation, as that
 * would run again when the user returns to the screen.
 */
export function SlideIn({children}: {children: ReactNode}) {
  const area = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    if (window.matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    const start = {opacity: 0, transform: `translateX(${DISTANCE}px)`};
    area.current?.animate([start, {opacity: 1, transform: 'none'}], {duration: DURATION, easing: 'ease-out'});
  }, []);
  return (
    <div ref={area} style={{display: 'flex', flexDirection: 'column', flex: 1, minHeight: 0}}>
      {children}
    </div>
  );
}
