import {comparer} from 'mobx';
import {type ComponentType, memo, type ReactElement, useRef} from 'react';

type Handler = (...args: unknown[]) => unknown;
type Props = Record<string, unknown>;

interface Drawn {
  /** What it was drawn from. */
  look: Props;
  newest: Props;
  /** Stand before the newest handlers, and are the same at every draw. */
  handlers: Record<string, Handler>;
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
  /** The fields by the props that they were last given. */
  const fields = new WeakMap<object, Drawn>();

  const MemoField = (given: P) => {
    const props = given as Props;
    const field = useRef<Drawn>({look: props, newest: props, handlers: {}}).current;
    field.look = lookOf(given) as Props;
    field.newest = props;
    fields.set(props, field);

    const shown: Props = {};
    for (const [name, value] of Object.entries(props)) {
      if (typeof value === 'function')
        field.handlers[name] ??= (...args) => (field.newest[name] as Handler | undefined)?.(...args);
      shown[name] = typeof value === 'function' ? field.handlers[name] : value;
    }
    return <Field {...(shown as P)} />;
  };

  return memo(MemoField, (before, after) => {
    const field = fields.get(before);
    if (!field || !looksSame(field.look, lookOf(after) as Props)) return false;
    field.newest = after as Props;
    fields.set(after, field);
    return true;
  }) as unknown as (props: P) => ReactElement;
}
