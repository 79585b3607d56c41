import {comparer} from 'mobx';
import {type ComponentType, memo, type ReactElement, useInsertionEffect, useRef} from 'react';

type Handler = (...args: unknown[]) => unknown;
type Props = Record<string, unknown>;

/**
 * A form field that is redrawn only when something changed that it shows. Screens make new handlers at every draw;
 * these redraw nothing, yet the field always calls the newest ones, since only they know the newest answers.
 */
export function memoField<P extends object>(Field: ComponentType<P>): (props: P) => ReactElement {
  const Drawn = memo(Field as ComponentType<Props>, comparer.structural);

  return function NewestHandlers(props) {
    const newest = useRef(props as Props);
    const handlers = useRef<Record<string, Handler>>({}).current;
    // Before any other effect and before the handles are given out, so that these call the newest handlers too.
    useInsertionEffect(() => {
      newest.current = props as Props;
    });

    const shown: Props = {};
    for (const [name, value] of Object.entries(props)) {
      if (typeof value === 'function')
        handlers[name] ??= (...args) => (newest.current[name] as Handler | undefined)?.(...args);
      shown[name] = typeof value === 'function' ? handlers[name] : value;
    }
    return <Drawn {...shown} />;
  };
}
