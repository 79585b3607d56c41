import {type ComponentType, memo, useInsertionEffect, useRef, useState} from 'react';

type Handlers = Record<string, (...values: unknown[]) => unknown>;

/**
 * Redraws a list row only when what it shows has changed. Lists make new handlers on every draw; the row keeps
 * its first ones, which call the newest.
 */
export function memoRow<P extends object>(Row: ComponentType<P>) {
  const MemoRow = memo(Row) as unknown as ComponentType<P>;
  return function ListRow(props: P) {
    const newest = useRef(props as Handlers);
    useInsertionEffect(() => {
      newest.current = props as Handlers;
    });
    const [handlers] = useState(() =>
      Object.fromEntries(
        Object.entries(props)
          .filter(([, value]) => typeof value === 'function')
          .map(([name]) => [name, (...values: unknown[]) => newest.current[name]?.(...values)]),
      ),
    );
    return <MemoRow {...props} {...handlers} />;
  };
}
