import {createContext, type ReactNode, use, useCallback, useEffect, useMemo, useState} from 'react';

interface Queue {
  first?: symbol;
  /** Adds a dialog to the end of the queue. Returns a function that removes it. */
  join: (dialog: symbol) => () => void;
}

const QueueContext = createContext<Queue | null>(null);

/** Shows the dialogs rendered inside it one at a time, in the order in which they were opened. */
export function DialogQueue({children}: {children: ReactNode}) {
  const [dialogs, setDialogs] = useState<readonly symbol[]>([]);
  const join = useCallback((dialog: symbol) => {
    setDialogs((before) => [...before, dialog]);
    return () => setDialogs((before) => before.filter((other) => other !== dialog));
  }, []);
  const queue = useMemo(() => ({first: dialogs[0], join}), [dialogs, join]);
  return <QueueContext value={queue}>{children}</QueueContext>;
}

/** Wraps the content of a dialog, so that a dialog inside it opens on top instead of waiting in the queue. */
export const LeaveDialogQueue = ({children}: {children: ReactNode}) => (
  <QueueContext value={null}>{children}</QueueContext>
);

/** Whether to show a dialog now. In a `DialogQueue`, an open dialog waits until the dialogs before it have closed. */
export function useDialogTurn(isOpen: boolean): boolean {
  const queue = use(QueueContext);
  const join = queue?.join;
  const [dialog] = useState(() => Symbol('dialog'));
  useEffect(() => (isOpen ? join?.(dialog) : undefined), [isOpen, join, dialog]);
  return isOpen && (!queue || queue.first === dialog);
}
