import {useState} from 'react';

/**
 * Opens and closes a form field's dialog whose code is only loaded when the dialog is first opened. Use `count` as the
 * dialog's `key`, so that the dialog starts with the field's current value each time.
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
