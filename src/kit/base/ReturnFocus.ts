import {useEffect, useLayoutEffect, useState} from 'react';

/** What had the browser's focus when each overlay opened, since the first of those that are still open. */
const openers: (HTMLElement | null)[] = [];
let open = 0;

/** The user may have scrolled on while the overlay left. */
const focusInPlace = (element: HTMLElement) => HTMLElement.prototype.focus.call(element, {preventScroll: true});

/**
 * Gives the focus back when an overlay leaves. Its opener may have left before, with an overlay of its own. It stands
 * inside the overlay's window, which would otherwise move the focus after it.
 */
export function ReturnFocus() {
  // Read while drawing, before a field of the new overlay takes the focus.
  const [opener] = useState(() => (globalThis.document?.activeElement ?? null) as HTMLElement | null);

  // The window gives the focus back, too, and before the effect below does.
  useLayoutEffect(() => () => void (opener && Object.assign(opener, {focus: () => focusInPlace(opener)})), [opener]);
  useEffect(() => {
    openers.push(opener);
    open++;
    return () => {
      const last = openers.findLast((element) => element?.isConnected);
      if (last) focusInPlace(last);
      if (opener) delete (opener as Partial<HTMLElement>).focus;
      if (--open === 0) openers.length = 0;
    };
  }, [opener]);
  return null;
}
