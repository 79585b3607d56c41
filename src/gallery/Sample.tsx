import {type ReactNode, type RefObject, useRef} from 'react';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import type {ModalHandle} from '@/dialogs/frame/useDialog';

type Handle = RefObject<ModalHandle<unknown[]> | null>;

interface SampleProps {
  name: string;
  /** What the dialog is opened with. */
  values?: unknown[];
  children: (ref: Handle) => ReactNode;
}

/** A button that opens a dialog. */
export function Sample({name, values = [], children}: SampleProps) {
  const ref: Handle = useRef(null);
  return (
    <>
      <ButtonMain title={name} onPress={() => ref.current?.openModal(...values)} />
      {children(ref)}
    </>
  );
}
