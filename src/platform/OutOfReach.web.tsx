import {useLayoutEffect, useRef} from 'react';
import type {OutOfReachProps} from './OutOfReach';

/** Keeps presses and the keyboard out of what lies outside its frame, or is leaving: they would act there unseen. */
export function OutOfReach({active, children}: OutOfReachProps) {
  const part = useRef<HTMLDivElement>(null);
  // Within a dialog its window keeps the focus: taken away, it couldn't be given back to where it was before.
  useLayoutEffect(() => {
    const {current} = part;
    if (!active || !current?.contains(document.activeElement)) return;
    current.closest<HTMLElement>('[tabindex="-1"]')?.focus({preventScroll: true});
  }, [active]);
  return (
    <div ref={part} inert={active} style={{display: 'contents'}}>
      {children}
    </div>
  );
}
