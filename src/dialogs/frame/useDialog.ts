import {type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {type DialogName, type DialogSettings, dialogSettings} from './dialogSettings';

/** Handle for opening a dialog, available through its `ref`. */
export interface ModalHandle<Values extends unknown[] = []> {
  openModal(...values: Partial<Values>): void;
}

export interface Dialog<Values extends unknown[] = []> {
  name: DialogName;
  visible: boolean;
  /** Arguments with which the dialog was last opened. Kept after it has closed. */
  values: Partial<Values>;
  open(...values: Partial<Values>): void;
  close(): void;
}

/**
 * Manages the state of a dialog, and gives `ref` a handle with `openModal`. Dialogs that need other methods omit `ref`
 * and create their own handle.
 */
export function useDialog<Values extends unknown[] = []>(
  name: DialogName,
  ref?: Ref<ModalHandle<Values>>,
): Dialog<Values> {
  const [visible, setVisible] = useState(false);
  const [values, setValues] = useState<Partial<Values>>([] as unknown as Partial<Values>);
  const delayTimer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const {delay}: DialogSettings = dialogSettings[name];

  const open = useCallback(
    (...newValues: Partial<Values>) => {
      const show = () => {
        setValues(newValues);
        setVisible(true);
      };
      clearTimeout(delayTimer.current);
      if (delay) delayTimer.current = setTimeout(show, delay);
      else show();
    },
    [delay],
  );
  const close = useCallback(() => setVisible(false), []);
  useEffect(() => () => clearTimeout(delayTimer.current), []);
  useImperativeHandle(ref, () => ({openModal: open}), [open]);

  return {name, visible, values, open, close};
}
