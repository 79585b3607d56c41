import {useState} from 'react';

/**
 * A dialog whose code loads when it is first opened. Keyed by the number of its openings it begins each time with what
 * the field holds then.
 */
export function useLazyDialog() {
  const [count, setCount] = useState(0);
  const [isOpen, setOpen] = useState(false);
  const open = () => {
    setCount(count + 1);
    setOpen(true);
  };
  return {count, isOpen, open, close: () => setOpen(false)};
}
