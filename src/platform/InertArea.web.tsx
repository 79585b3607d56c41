import {useLayoutEffect, useRef} from 'react';
import type {InertAreaProps} from './InertArea';

/** Blocks presses and keyboard focus for its children while they are out of view, covered or closing (`active`). */
export function InertArea({active, children}: InertAreaProps) {
  const area = useRef<HTMLDivElement>(null);
  // Browsers remove the focus from a blocked area. In a dialog, this moves it to the dialog's window, as
  // `RestoreFocus` has to know from which dialog the next one was opened.
  useLayoutEffect(() => {
    const {current} = area;
    if (!active || !current?.contains(document.activeElement)) return;
    current.closest<HTMLElement>('[tabindex="-1"]')?.focus({preventScroll: true});
  }, [active]);
  return (
    <div ref={area} inert={active} style={{display: 'contents'}}>
      {children}
    </div>
  );
}
