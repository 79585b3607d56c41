import {createContext, type ReactNode, use, useCallback, useEffect, useMemo, useState} from 'react';

interface Queue {
  first?: symbol;
  /** Adds a dialog at the end and gives the way to take it out. */
  join: (dialog: symbol) => () => void;
}

const QueueContext = createContext<Queue | null>(null);

/** The dialogs inside show one after the other, in the order in which they were opened. */
export function DialogQueue({children}: {children: ReactNode}) {
  const [dialogs, setDialogs] = useState<readonly symbol[]>([]);
  const join = useCallback((dialog: symbol) => {
    setDialogs((before) => [...before, dialog]);
    return () => setDialogs((before) => before.filter((other) => other !== dialog));
  }, []);
  const queue = useMemo(() => ({first: dialogs[0], join}), [dialogs, join]);
  return <QueueContext value={queue}>{children}</QueueContext>;
}

/** The content of a dialog. What opens from there doesn't wait for the dialog to close. */
export const LeaveDialogQueue = ({children}: {children: ReactNode}) => (
  <QueueContext value={null}>{children}</QueueContext>
);

/** Whether an open dialog may show. Outside of a queue it always may. */
export function useDialogTurn(isOpen: boolean): boolean {
  const queue = use(QueueContext);
  const join = queue?.join;
  const [dialog] = useState(() => Symbol('dialog'));
  useEffect(() => (isOpen ? join?.(dialog) : undefined), [isOpen, join, dialog]);
  return isOpen && (!queue || queue.first === dialog);
}
