import {useCallback, useEffect, useRef} from 'react';

/**
 * Lets a show last its time. A timer ends it, since a hidden tab pauses its animations and their end wouldn't come.
 * Nothing follows once the screen has left.
 */
export function usePause() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useCallback(
    (time: number) =>
      new Promise<void>((end) => {
        timer.current = setTimeout(end, time);
      }),
    [],
  );
}
