import {
  Fragment,
  type ReactNode,
  type Ref,
  type RefObject,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import type {ModalHandle} from '@/dialogs/frame/useDialog';

// The ref of any dialog.
// biome-ignore lint/suspicious/noExplicitAny: the types of the handles differ
type Handle = RefObject<any>;

interface SampleProps {
  name: string;
  /** Arguments for opening the dialog. */
  values?: readonly unknown[];
  children: (ref: Handle) => ReactNode;
}

let openingCount = 0;
let closeOpenSample = () => {};

/**
 * A button that remounts and opens a dialog. It first closes the previously opened one, as the user can't close some of
 * the dialogs.
 */
export function Sample({name, values = [], children}: SampleProps) {
  const ref: Handle = useRef(null);
  const [opening, setOpening] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: runs once per press, not when `values` changes
  useEffect(() => {
    if (opening) (ref.current.open ?? ref.current.openModal)(...values);
  }, [opening]);
  const open = () => {
    closeOpenSample();
    closeOpenSample = () => setOpening(0);
    setOpening(++openingCount);
  };
  return (
    <>
      <ButtonMain title={name} onPress={open} />
      <Fragment key={opening}>{children(ref)}</Fragment>
    </>
  );
}

interface ControlledDialogProps {
  ref: Ref<ModalHandle>;
  children: (visible: boolean, close: () => void) => ReactNode;
}

/** Adds an imperative handle to a dialog whose visibility is controlled by props. */
export function ControlledDialog({ref, children}: ControlledDialogProps) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({openModal: () => setVisible(true)}));
  return children(visible, () => setVisible(false));
}
