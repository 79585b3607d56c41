import {useEffect, useRef} from 'react';
import {isIphoneOrIpad} from './browserLimits';
import type {DateDialogProps} from './DateDialog';
import {MIN_FONT_SIZE} from './TextInput';

/**
 * An invisible date input that opens the browser's date picker. `onClose` is only called when the input loses focus, as
 * browsers already report dates while the user is still typing.
 */
export function DateDialog({visible, date: initialDate, label, onPick, onClose}: DateDialogProps) {
  const input = useRef<HTMLInputElement>(null);
  useEffect(() => {
    if (!visible) return;
    input.current?.focus();
    try {
      input.current?.showPicker();
    } catch {
      // Some browsers can't open the picker, others only in response to a press. The user can still type the date.
    }
  }, [visible]);

  if (!visible) return null;
  // When an iPhone opens its date picker, it fills an empty input with today's date and reports it as a change. So the
  // input isn't empty there, and its initial date is treated as no date. The Swedish date format is "YYYY-MM-DD".
  const initialValue = isIphoneOrIpad() ? initialDate.toLocaleDateString('sv') : undefined;
  return (
    <input
      ref={input}
      type="date"
      // Limits the year to four digits.
      max="9999-12-31"
      defaultValue={initialValue}
      aria-label={label}
      onChange={({target}) => {
        if (initialValue && ['', initialValue].includes(target.value)) return onPick(undefined);
        // In other browsers, the value is empty while the typed date is incomplete.
        if (!target.value) return;
        // Without a time, the date would be parsed as UTC.
        const date = new Date(`${target.value}T00:00`);
        // Users may type the year of the Buddhist era, as the visible field displays it.
        if (date.getFullYear() > 2400) date.setFullYear(date.getFullYear() - 543);
        onPick(date);
      }}
      onKeyDown={(event) => {
        // Keeps the up and down arrow keys from changing the picked date by accident.
        if (['ArrowUp', 'ArrowDown'].includes(event.key)) event.preventDefault();
      }}
      onBlur={onClose}
      style={{position: 'absolute', inset: 0, opacity: 0, fontSize: MIN_FONT_SIZE}}
    />
  );
}
