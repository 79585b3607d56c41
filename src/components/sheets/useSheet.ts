import {type Ref, useImperativeHandle, useState} from 'react';
import type {SheetHandle} from '@/core/types/sheets';

/**
 * Stores whether a sheet is open, and the values that it was last opened with. `ref` receives the handle that opens the
 * sheet.
 */
export function useSheet<Values extends unknown[]>(ref?: Ref<SheetHandle<Values>>) {
  const [visible, setVisible] = useState(false);
  const [values, setValues] = useState<Partial<Values>>([] as unknown as Partial<Values>);

  useImperativeHandle(ref, () => ({
    open(...given) {
      setValues(given);
      setVisible(true);
    },
  }));
  return {visible, values, close: () => setVisible(false)};
}
