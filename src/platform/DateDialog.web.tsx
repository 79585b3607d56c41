import {useEffect, useRef} from 'react';
import type {DateDialogProps} from './DateDialog';
import {MIN_FONT_SIZE} from './TextInput';

/**
 * The browser opens its picker on today as long as the input is empty, and reports a day with each turn and key: the
 * dialog ends when the input is left.
 */
export function DateDialog({visible, label, onPick, onClose}: DateDialogProps) {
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
      // Otherwise a year could be typed with more than four digits.
      max="9999-12-31"
      aria-label={label}
      onChange={({target}) => {
        if (!target.value) return;
        // Without a time it would be read as a day in UTC.
        const date = new Date(`${target.value}T00:00`);
        // Many type the Buddhist year, which the field shows.
        if (date.getFullYear() > 2400) date.setFullYear(date.getFullYear() - 543);
        onPick(date);
      }}
      onKeyDown={(event) => {
        // Who scrolls on would turn the day that was picked.
        if (['ArrowUp', 'ArrowDown'].includes(event.key)) event.preventDefault();
      }}
      onBlur={onClose}
      style={{position: 'absolute', inset: 0, opacity: 0, fontSize: MIN_FONT_SIZE}}
    />
  );
}
