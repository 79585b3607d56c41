import {currentTime} from '@/core/clock';
import {addDays, addYears, dateText, toDate} from '@/core/lib/dates/dates';
import {convertFormatToStr, textCheckFormat} from '@/core/lib/text/formats';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import {YEARLY} from './journey';
import {getLabelAndValue} from './pickedOption';

/**
 * The argument of the server's handler for new answers, such as typed text, dates and radio buttons. The handler for
 * options selected in a sheet receives the arguments from `getPickHandlerArguments`.
 */
export interface FieldChangeCall {
  ref: string;
  /** The new answer, keyed by its `ref`, for the handler to include in its result. */
  obj: ValueMap;
  text: unknown;
  item?: FormField;
  /** The answers before the change. */
  state: ValueMap;
  /** The postcode table. */
  postlist?: readonly object[];
  calArr?: unknown;
  sumArr?: unknown;
  /** Other values that the handler may need, such as formatted dates. */
  fnc: ValueMap;
}

interface FieldChange extends Pick<FieldChangeCall, 'ref' | 'item' | 'state'> {
  value: unknown;
}

const day = (value: unknown) => {
  const date = toDate(value);
  return date ? dateText(date) : '';
};

/** Returns the argument for the server's handler after a change in the application form of a job. */
export function jobHandlerCall({ref, value, item, state}: FieldChange, postlist: readonly object[]): FieldChangeCall {
  const text = textCheckFormat(ref, value);
  const fnc = {covertFTS: convertFormatToStr(value), startDate: day(value), endDate: day(value)};
  return {ref, obj: {[ref]: text}, text, item, state, postlist, fnc};
}

/** Returns the argument for the server's handler after a change in the search form for travel insurance. */
export function journeyHandlerCall({ref, value, item, state}: FieldChange, now: Date = currentTime()): FieldChangeCall {
  const {detail_type} = state;
  const start = ref === 'start_date' && detail_type === YEARLY ? toDate(value) : null;
  const fnc = {
    startDate: day(value),
    endDate: day(value),
    startDateDefault: dateText(now),
    endDateDefault: dateText(addDays(now, 3)),
    oneYear: dateText(addYears(start ?? now, 1)),
    detail_type,
  };
  return {ref, obj: {[ref]: value}, text: value, item, state, fnc};
}

/** Returns the positional arguments for the handler that is called when the user selects an option in a sheet. */
export function getPickHandlerArguments(
  field: FormField,
  option: FieldOption,
  postlist: readonly object[],
  state: ValueMap,
): unknown[] {
  const {ref = ''} = field;
  const {label, value} = getLabelAndValue(field, option);
  return [ref, {[ref]: label}, postlist, label, value, state];
}
