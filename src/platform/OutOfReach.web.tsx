import {useLayoutEffect, useRef} from 'react';
import type {OutOfReachProps} from './OutOfReach';

/** Keeps the keyboard out of what lies outside its frame: it would press there unseen. */
export function OutOfReach({active, children}: OutOfReachProps) {
  const part = useRef<HTMLDivElement>(null);
  // The browser would take the focus away, and nobody could give it back to where it was.
  useLayoutEffect(() => {
    const {current} = part;
    if (!active || !current?.contains(document.activeElement)) return;
    current.closest<HTMLElement>('[tabindex]')?.focus({preventScroll: true});
  }, [active]);
  return (
    <div ref={part} inert={active} style={{display: 'contents'}}>
      {children}
    </div>
  );
}
