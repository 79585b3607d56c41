import {useEffect, useState} from 'react';

/** What had the browser's focus when each overlay opened, since the first of those that are still open. */
const openers: (HTMLElement | null)[] = [];
let open = 0;

/**
 * Gives the focus back when an overlay leaves. Its opener may have left before, with an overlay of its own. It stands
 * inside the overlay's window, which would otherwise move the focus after it.
 */
export function ReturnFocus() {
  // Read while drawing, before a field of the new overlay takes the focus.
  const [opener] = useState(() => (globalThis.document?.activeElement ?? null) as HTMLElement | null);

  useEffect(() => {
    openers.push(opener);
    open++;
    return () => {
      openers.findLast((element) => element?.isConnected)?.focus();
      if (--open === 0) openers.length = 0;
    };
  }, [opener]);
  return null;
}
