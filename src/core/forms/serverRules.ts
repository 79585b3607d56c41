import {animationSlide} from '@/core/lib/animationSlide';
import type {PostalRecord} from '@/core/records/job';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import {callHandlerForPatch, type ServerHandler} from './editFunction';
import {type FieldChangeCall, getPickHandlerArguments, jobHandlerCall, journeyHandlerCall} from './handlerCalls';
import {completeJourneyPatch, filterJourneyPlaces, YEARLY} from './journey';

/** A new answer for `onChange`, such as typed text or a date. Options selected in a sheet are passed to `onPick`. */
export interface TypedAnswer {
  ref: string;
  value: unknown;
  item?: FormField;
}

/** Handlers and data from the server that are passed to the functions in `ServerFormRules`. */
export interface FormHelp {
  /** The server's handler for typed answers. */
  change?: ServerHandler;
  /** The server's handler for options that were selected in a sheet. */
  pick?: ServerHandler;
  /** The postcode table. */
  places: readonly PostalRecord[];
}

/** Rules for storing a new answer in a form with sections. `values` are the form values before the change. */
export interface ServerFormRules {
  /**
   * Returns everything to store for a typed answer, including the answer itself. Without this rule, the answer is
   * stored unchanged.
   */
  onChange?(answer: TypedAnswer, values: ValueMap, help: FormHelp): ValueMap | undefined;
  /** Like `onChange`, for an option that was selected in a sheet. Without this rule, the option's label is stored. */
  onPick?(field: FormField, option: FieldOption, values: ValueMap, help: FormHelp): ValueMap | undefined;
  /** Returns the values that the form displays, for example with shorter option lists. By default, displays all. */
  getDisplayed?(values: ValueMap): ValueMap;
  /** Whether answers of any length are accepted. */
  anyLength?: boolean;
}

/**
 * Maximum length of a typed answer that is passed to a handler. A handler can't be interrupted while it searches a
 * string, so a long text that was pasted by mistake could freeze the app.
 */
const MAX_LENGTH = 5000;
const isTooLong = (answer: unknown) => typeof answer === 'string' && answer.length > MAX_LENGTH;

/**
 * Rules for the application form of a job. They store what the server's handlers return, or the answer itself if there
 * is no handler or the answer is too long for it.
 */
export const jobRules = {
  /** `overrides` adds or replaces properties of the handler's argument, e.g. for transport insurance. */
  onChange(answer: TypedAnswer, state: ValueMap, {change, places}: FormHelp, overrides: Partial<FieldChangeCall> = {}) {
    if (answer.ref === 'sendtype') animationSlide();
    const call = {...jobHandlerCall({...answer, state}, places), ...overrides};
    return change && !isTooLong(call.text) ? callHandlerForPatch(change, call) : call.obj;
  },
  onPick(field, option, state, {pick, places}) {
    const call = getPickHandlerArguments(field, option, places, state);
    return pick ? callHandlerForPatch(pick, ...call) : (call[1] as ValueMap);
  },
} satisfies ServerFormRules;

/**
 * Rules for the search form for travel insurance. They store the new answer, all answers that the server's handler
 * returns, and other answers that have to change with them. The handler can also replace the new answer.
 */
export const journeyRules = {
  onChange({ref, value, item}, state, {change}) {
    // For yearly insurance, ignores the end date that the field for the start date sets when it corrects a start date
    // that is too early. This end date is only a few days later.
    if (ref === 'end_date' && item?.ref === 'start_date' && state.detail_type === YEARLY) return {};
    return completeJourneyPatch(state, {
      [ref]: value,
      ...(!isTooLong(value) && callHandlerForPatch(change, journeyHandlerCall({ref, value, item, state}))),
    });
  },
  getDisplayed: (values) => ({...values, data_location: filterJourneyPlaces(values)}),
  anyLength: true,
} satisfies ServerFormRules;
