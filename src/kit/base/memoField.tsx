import {compareStructural} from 'mobx';
import {type ComponentType, memo, type ReactElement, useRef} from 'react';
import {toList} from '@/core/forms/given';
import type {FormField, ValueMap} from '@/core/types/form';

type Handler = (...args: unknown[]) => unknown;
type Props = Record<string, unknown>;

interface RenderedField {
  latestProps: Props;
  /** Call the latest handler of their name, and stay the same on every render. */
  handlers: Record<string, Handler>;
}

/** Screens write records and styles anew at every draw. */
export const isDeepEqual = (before: unknown, after: unknown) => before === after || compareStructural(before, after);

/** Whether a field, or each field of a row, has the answer that it had. */
export function hasSameAnswers({ref = '', rowitems}: FormField, before: ValueMap, after: ValueMap): boolean {
  return (
    isDeepEqual(before[ref], after[ref]) && toList(rowitems).every((field) => hasSameAnswers(field, before, after))
  );
}

/** Ignores new handlers: the field calls the latest ones anyway. */
function hasSameProps(before: Props, after: Props) {
  for (const name in after) {
    const areHandlers = typeof before[name] === 'function' && typeof after[name] === 'function';
    if (!areHandlers && !isDeepEqual(before[name], after[name])) return false;
  }
  for (const name in before) if (!(name in after)) return false;
  return true;
}

/**
 * A form field that re-renders only when something that it shows has changed. Screens create new handlers on every
 * render. These cause no re-render, yet the field always calls the latest ones, as only they know the latest answers.
 * @param looksSame compares the props where the field shows less than all of them
 */
export function memoField<P extends object>(
  Field: ComponentType<P>,
  looksSame: (before: P, after: P) => boolean = (before, after) => hasSameProps(before as Props, after as Props),
): (props: P) => ReactElement {
  /**
   * The fields by the props of their last render. So the comparison below can store the latest handlers, and a long form
   * doesn't have to render each field for them.
   */
  const fields = new WeakMap<object, RenderedField>();

  const MemoField = (given: P) => {
    const props = given as Props;
    const field = useRef<RenderedField>({latestProps: props, handlers: {}}).current;
    field.latestProps = props;
    fields.set(props, field);

    const stableProps = {...props};
    for (const name of Object.keys(props)) {
      if (typeof props[name] !== 'function') continue;
      field.handlers[name] ??= (...args) => (field.latestProps[name] as Handler | undefined)?.(...args);
      stableProps[name] = field.handlers[name];
    }
    return <Field {...(stableProps as P)} />;
  };

  return memo(MemoField, (before, after) => {
    const field = fields.get(before);
    if (!field || !looksSame(before as P, after as P)) return false;
    field.latestProps = after as Props;
    return true;
  }) as unknown as (props: P) => ReactElement;
}
