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

// Whatever a dialog's own handle takes: a sample gives it what it needs.
// biome-ignore lint/suspicious/noExplicitAny: the handles differ
type Handle = RefObject<any>;

interface SampleProps {
  name: string;
  /** What the dialog is opened with. */
  values?: readonly unknown[];
  children: (ref: Handle) => ReactNode;
}

let openings = 0;
let takeAway = () => {};

/** A button that opens a dialog anew. The one that another sample has opened goes: some dialogs leave no way out. */
export function Sample({name, values = [], children}: SampleProps) {
  const ref: Handle = useRef(null);
  const [opening, setOpening] = useState(0);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each press
  useEffect(() => {
    if (opening) (ref.current.open ?? ref.current.openModal)(...values);
  }, [opening]);
  const open = () => {
    takeAway();
    takeAway = () => setOpening(0);
    setOpening(++openings);
  };
  return (
    <>
      <ButtonMain title={name} onPress={open} />
      <Fragment key={opening}>{children(ref)}</Fragment>
    </>
  );
}

interface ShownProps {
  ref: Ref<ModalHandle>;
  children: (visible: boolean, close: () => void) => ReactNode;
}

/** Gives a handle to a dialog that its screen shows by a property. */
export function Shown({ref, children}: ShownProps) {
  const [visible, setVisible] = useState(false);
  useImperativeHandle(ref, () => ({openModal: () => setVisible(true)}));
  return children(visible, () => setVisible(false));
}
