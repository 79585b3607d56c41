import {useEffect, useRef} from 'react';
import type {DateDialogProps} from './DateDialog';

/** The browser opens its picker on today as long as the input is empty, and reports every day that is picked. */
export function DateDialog({visible, label, onConfirm, onCancel}: DateDialogProps) {
  const input = useRef<HTMLInputElement>(null);
  useEffect(() => {
    if (!visible) return;
    input.current?.focus();
    try {
      input.current?.showPicker();
    } catch {
      // Only a press may open the picker. The date can still be typed.
    }
  }, [visible]);

  if (!visible) return null;
  return (
    <input
      ref={input}
      type="date"
      aria-label={label}
      onChange={({target}) => {
        // Without a time it would be read as a day in UTC.
        if (target.value) onConfirm(new Date(`${target.value}T00:00`));
      }}
      onBlur={onCancel}
      style={{position: 'absolute', inset: 0, opacity: 0}}
    />
  );
}
