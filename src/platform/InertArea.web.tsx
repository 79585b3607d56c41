import {useLayoutEffect, useRef} from 'react';
import type {InertAreaProps} from './InertArea';

/** While `active`, blocks presses and keyboard focus for its children, which are out of view, covered or closing. */
export function InertArea({active, children}: InertAreaProps) {
  const area = useRef<HTMLDivElement>(null);
  // In a dialog, moves the focus from the blocked area to the dialog's window. If another dialog opens next,
  // `RestoreFocus` can then still find the element that had the focus before the first dialog opened.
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
