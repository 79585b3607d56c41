import {compareStructural} from 'mobx';
import {type ComponentType, memo, type ReactElement, useRef} from 'react';
import {toList} from '@/core/forms/given';
import type {FormField, ValueMap} from '@/core/types/form';

type Handler = (...args: unknown[]) => unknown;
type Props = Record<string, unknown>;

interface RenderedField {
  latestProps: Props;
  /** For each handler in the props, a function that stays the same and calls the latest handler. */
  handlers: Record<string, Handler>;
}

/** Compares two values by content, as screens create new records and styles on every render. */
export const isDeepEqual = (before: unknown, after: unknown) => before === after || compareStructural(before, after);

/** Whether the answer of a field, or of each field in a row, is unchanged. */
export function hasSameAnswers({ref = '', rowitems}: FormField, before: ValueMap, after: ValueMap): boolean {
  return (
    isDeepEqual(before[ref], after[ref]) && toList(rowitems).every((field) => hasSameAnswers(field, before, after))
  );
}

/** Compares the props of a field. Ignores new handlers, as the field always calls the latest ones. */
function hasSameProps(before: Props, after: Props) {
  for (const name in after) {
    const areHandlers = typeof before[name] === 'function' && typeof after[name] === 'function';
    if (!areHandlers && !isDeepEqual(before[name], after[name])) return false;
  }
  for (const name in before) if (!(name in after)) return false;
  return true;
}

/**
 * Memoises a form field. It doesn't re-render if only its handlers have changed, but still calls the latest ones.
 * @param looksSame compares the props that the field displays. By default, all props except handlers are compared
 */
export function memoField<P extends object>(
  Field: ComponentType<P>,
  looksSame: (before: P, after: P) => boolean = (before, after) => hasSameProps(before as Props, after as Props),
): (props: P) => ReactElement {
  /** The fields, keyed by the props of their last render. Used to give a field new handlers without a re-render. */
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
