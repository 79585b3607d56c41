import {type ComponentType, type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';

type Load<Props> = () => Promise<ComponentType<Props>>;
type Operations = Record<string, (...values: unknown[]) => unknown>;

function LazyDialog({load, ref, ...props}: {load: Load<{ref: Ref<Operations>}>; ref?: Ref<Operations>}) {
  const [Dialog, setDialog] = useState<Awaited<ReturnType<typeof load>> | null>(null);
  const handle = useRef<Operations>(null);
  const waiting = useRef<[operation: string, values: unknown[]][]>([]);

  const call = (operation: string, values: unknown[]) => {
    if (handle.current) return handle.current[operation](...values);
    waiting.current.push([operation, values]);
    load().then(
      (loaded) => setDialog(() => loaded),
      () => {
        waiting.current = [];
      },
    );
  };
  const forwardWaitingCalls = (attached: Operations | null) => {
    handle.current = attached;
    if (attached) for (const [operation, values] of waiting.current.splice(0)) attached[operation](...values);
  };
  useImperativeHandle(ref, () => {
    const get =
      (_: Operations, operation: string) =>
      (...values: unknown[]) =>
        call(operation, values);
    return new Proxy<Operations>({}, {get});
  });

  return Dialog && <Dialog {...props} ref={forwardWaitingCalls} />;
}

/**
 * Creates a dialog that loads its component when it is first opened. Calls of the dialog's methods are delayed until
 * the component has been loaded. If loading fails, nothing opens, and the next call tries again.
 */
export const lazyDialog = <Props extends object>(load: Load<Props>) => {
  const loadAny = load as unknown as Load<{ref: Ref<Operations>}>;
  return (props: Props): ReactNode => <LazyDialog {...props} load={loadAny} />;
};
