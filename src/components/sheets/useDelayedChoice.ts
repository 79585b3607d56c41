import {useEffect, useRef} from 'react';

/**
 * Returns a function that handles a choice on a bottom sheet. It closes the sheet, and calls `onChoice` after `delayMs`
 * milliseconds. A second choice within this time replaces the first.
 */
export function useDelayedChoice<Values extends unknown[]>(
  close: () => void,
  delayMs: number,
  onChoice: (...values: Values) => void,
): (...values: Values) => void {
  const pending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(onChoice);
  latest.current = onChoice;
  useEffect(() => () => clearTimeout(pending.current), []);
  return (...values) => {
    close();
    clearTimeout(pending.current);
    pending.current = setTimeout(() => latest.current(...values), delayMs);
  };
}
