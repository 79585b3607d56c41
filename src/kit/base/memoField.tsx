import {compareStructural} from 'mobx';
import {type ComponentType, memo, type ReactElement, useRef} from 'react';
import type {FormField, ValueMap} from '@/core/types/form';

type Handler = (...args: unknown[]) => unknown;
type Props = Record<string, unknown>;

interface Drawn {
  newest: Props;
  /** Stand before the newest handlers, and are the same at every draw. */
  handlers: Record<string, Handler>;
}

/** Screens write records and styles anew at every draw. */
export const isSame = (before: unknown, after: unknown) => before === after || compareStructural(before, after);

/** Whether a field, or each field of a row, has the answer that it had. */
export function hasSameAnswers({ref = '', rowitems}: FormField, before: ValueMap, after: ValueMap): boolean {
  return (
    isSame(before[ref], after[ref]) && (!rowitems || rowitems.every((field) => hasSameAnswers(field, before, after)))
  );
}

/** Handlers aside. */
function hasSameProps(before: Props, after: Props) {
  for (const name in after) {
    const areHandlers = typeof before[name] === 'function' && typeof after[name] === 'function';
    if (!areHandlers && !isSame(before[name], after[name])) return false;
  }
  for (const name in before) if (!(name in after)) return false;
  return true;
}

/**
 * A form field that is redrawn only when something changed that it shows. Screens make new handlers at every draw;
 * these redraw nothing, yet the field always calls the newest ones, since only they know the newest answers.
 * `looksSame` tells whether it shows the same, where that is less than its props.
 */
export function memoField<P extends object>(
  Field: ComponentType<P>,
  looksSame: (before: P, after: P) => boolean = (before, after) => hasSameProps(before as Props, after as Props),
): (props: P) => ReactElement {
  /** The fields by the props from which they were drawn. */
  const fields = new WeakMap<object, Drawn>();

  const MemoField = (given: P) => {
    const props = given as Props;
    const field = useRef<Drawn>({newest: props, handlers: {}}).current;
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
    if (!field || !looksSame(before as P, after as P)) return false;
    field.newest = after as Props;
    return true;
  }) as unknown as (props: P) => ReactElement;
}
