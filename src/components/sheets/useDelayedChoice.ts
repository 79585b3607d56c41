import {useEffect, useRef} from 'react';

/**
 * A choice that closes its sheet and is told when that has left, `pause` milliseconds later. A second tap on the leaving
 * sheet takes the place of the first.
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
