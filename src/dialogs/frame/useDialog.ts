import {type Ref, useCallback, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {type DialogName, type DialogSettings, dialogSettings} from './dialogSettings';

/** What a screen gets through the `ref` of a dialog. Results come back through the dialog's callbacks. */
export interface ModalHandle<Values extends unknown[] = []> {
  openModal(...values: Partial<Values>): void;
}

export interface Dialog<Values extends unknown[] = []> {
  name: DialogName;
  visible: boolean;
  /** What the last opening gave. It stays when the dialog closes. */
  values: Partial<Values>;
  open(...values: Partial<Values>): void;
  close(): void;
}

/**
 * The state of a dialog, which opens after the pause that its settings name. Of two calls within the pause only the
 * later one counts. `ref` gets a handle with `openModal`; a dialog with other operations makes its own.
 */
export function useDialog<Values extends unknown[] = []>(
  name: DialogName,
  ref?: Ref<ModalHandle<Values>>,
): Dialog<Values> {
  const [visible, setVisible] = useState(false);
  const [values, setValues] = useState<Partial<Values>>([] as unknown as Partial<Values>);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const {delay}: DialogSettings = dialogSettings[name];

  const open = useCallback(
    (...given: Partial<Values>) => {
      const show = () => {
        setValues(given);
        setVisible(true);
      };
      clearTimeout(pause.current);
      if (delay) pause.current = setTimeout(show, delay);
      else show();
    },
    [delay],
  );
  const close = useCallback(() => setVisible(false), []);
  useEffect(() => () => clearTimeout(pause.current), []);
  useImperativeHandle(ref, () => ({openModal: open}), [open]);

  return {name, visible, values, open, close};
}
