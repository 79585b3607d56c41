import {comparer} from 'mobx';
import {type ComponentType, type ReactElement, useRef} from 'react';

type Handler = (...args: unknown[]) => unknown;
type Props = Record<string, unknown>;

interface Drawn {
  /** What it was drawn from. */
  look: Props;
  newest: Props;
  /** Stand before the newest handlers, and are the same at every draw. */
  handlers: Record<string, Handler>;
  element: ReactElement;
}

/** Handlers aside. Screens also write records and styles anew at every draw. */
function looksSame(before: Props, after: Props) {
  for (const name in after) {
    const [old, value] = [before[name], after[name]];
    if (
      old !== value &&
      !(typeof old === 'function' && typeof value === 'function') &&
      !comparer.structural(old, value)
    )
      return false;
  }
  for (const name in before) if (!(name in after)) return false;
  return true;
}

/**
 * A form field that is redrawn only when something changed that it shows. Screens make new handlers at every draw;
 * these redraw nothing, yet the field always calls the newest ones, since only they know the newest answers.
 * `lookOf` gives what the field shows, where that is less than its props.
 */
export function memoField<P extends object>(
  Field: ComponentType<P>,
  lookOf: (props: P) => object = (props) => props,
): (props: P) => ReactElement {
  return function MemoField(given) {
    const props = given as Props;
    const look = lookOf(given) as Props;
    const kept = useRef<Drawn>(null);
    const drawn = kept.current;
    if (drawn && looksSame(drawn.look, look)) {
      drawn.newest = props;
      return drawn.element;
    }

    const next: Drawn = drawn ?? {look, newest: props, handlers: {}, element: <></>};
    next.look = look;
    next.newest = props;
    const shown: Props = {};
    for (const [name, value] of Object.entries(props)) {
      if (typeof value === 'function')
        next.handlers[name] ??= (...args) => (next.newest[name] as Handler | undefined)?.(...args);
      shown[name] = typeof value === 'function' ? next.handlers[name] : value;
    }
    next.element = <Field {...(shown as P)} />;
    kept.current = next;
    return next.element;
  };
}
