import {type Ref, useImperativeHandle, useState} from 'react';
import type {SheetHandle} from '@/core/types/sheets';

/** Whether a sheet is open, and what its last opening gave. `ref` gets the handle that opens it. */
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
