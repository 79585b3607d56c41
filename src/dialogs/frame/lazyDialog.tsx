import {type ComponentType, type ReactNode, type Ref, useImperativeHandle, useRef, useState} from 'react';

type Load<Props> = () => Promise<ComponentType<Props>>;
type Methods = Record<string, (...values: unknown[]) => unknown>;

function LazyDialog({load, ref, ...props}: {load: Load<{ref: Ref<Methods>}>; ref?: Ref<Methods>}) {
  const [Dialog, setDialog] = useState<Awaited<ReturnType<typeof load>> | null>(null);
  const loadedMethods = useRef<Methods>(null);
  const pendingCalls = useRef<[method: string, values: unknown[]][]>([]);

  const call = (method: string, values: unknown[]) => {
    if (loadedMethods.current) return loadedMethods.current[method](...values);
    pendingCalls.current.push([method, values]);
    load().then(
      (loaded) => setDialog(() => loaded),
      () => {
        pendingCalls.current = [];
      },
    );
  };
  const forwardPendingCalls = (methods: Methods | null) => {
    loadedMethods.current = methods;
    if (methods) for (const [method, values] of pendingCalls.current.splice(0)) methods[method](...values);
  };
  useImperativeHandle(ref, () => {
    const get =
      (_: Methods, method: string) =>
      (...values: unknown[]) =>
        call(method, values);
    return new Proxy<Methods>({}, {get});
  });

  return Dialog && <Dialog {...props} ref={forwardPendingCalls} />;
}

/**
 * Creates a dialog that loads its component when it is first opened. Calls of the dialog's methods are delayed until
 * the component has been loaded. If loading fails, nothing opens, and the next call tries again.
 */
export const lazyDialog = <Props extends object>(load: Load<Props>) => {
  const loadAny = load as unknown as Load<{ref: Ref<Methods>}>;
  return (props: Props): ReactNode => <LazyDialog {...props} load={loadAny} />;
};
