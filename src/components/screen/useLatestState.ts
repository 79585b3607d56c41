import {useRef, useState} from 'react';

/** Like `useState`, but also returns a function that reads the latest value, even before the next render. */
export function useLatestState<T>(initial: T) {
  const [value, setValue] = useState(initial);
  const latest = useRef(initial);
  const getLatest = () => latest.current;
  const set = (next: T) => {
    latest.current = next;
    setValue(next);
  };
  return [value, set, getLatest] as const;
}
