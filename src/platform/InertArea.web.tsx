import {useLayoutEffect, useRef} from 'react';
import type {InertAreaProps} from './InertArea';

/** Keeps presses and the keyboard out of what lies outside its frame, or is leaving: they would act there unseen. */
export function InertArea({active, children}: InertAreaProps) {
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
