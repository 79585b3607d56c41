import {animationSlide} from '@/core/lib/animationSlide';
import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import {callHandlerForPatch, type ServerHandler} from './editFunction';
import {type FieldChangeCall, getPickHandlerArguments, jobHandlerCall, journeyHandlerCall} from './handlerCalls';

/** A typed answer, one of a few buttons, or a day, before it is stored. */
export interface TypedAnswer {
  ref: string;
  value: unknown;
  item?: FormField;
}

/** What came with a form for the rules of its screen. */
export interface FormHelp {
  /** The server's handler of typed answers. */
  change?: ServerHandler;
  /** The server's handler of picks. */
  pick?: ServerHandler;
  places: readonly object[];
}

/** What answers to a sectioned form change. Each rule gets all answers as they were before. */
export interface ServerFormRules {
  /** Gives all that is stored for a typed answer, itself included. Without this rule the answer is stored as it is. */
  onChange?(answer: TypedAnswer, values: ValueMap, help: FormHelp): ValueMap | undefined;
  /** The same for an option picked in a sheet. Without this rule its label is stored. */
  onPick?(field: FormField, option: FieldOption, values: ValueMap, help: FormHelp): ValueMap | undefined;
  /** Answers aren't held to the length that the form gives them. */
  anyLength?: boolean;
}

/**
 * Letters of the longest answer that a handler gets. Nothing stops it while it searches through a text, and a phone
 * would hang with what somebody has pasted by mistake.
 */
const MAX_LENGTH = 5000;
const isTooLong = (answer: unknown) => typeof answer === 'string' && answer.length > MAX_LENGTH;

/** The application form of a job: the server's handlers alone tell what is stored. */
export const jobRules = {
  /** `more` is what a line tells the handler besides. */
  onChange(answer: TypedAnswer, state: ValueMap, {change, places}: FormHelp, more: Partial<FieldChangeCall> = {}) {
    if (answer.ref === 'sendtype') animationSlide();
    const call = {...jobHandlerCall({...answer, state}, places), ...more};
    return change && !isTooLong(call.text) ? callHandlerForPatch(change, call) : call.obj;
  },
  onPick(field, option, state, {pick, places}) {
    const call = getPickHandlerArguments(field, option, places, state);
    return pick ? callHandlerForPatch(pick, ...call) : (call[1] as ValueMap);
  },
} satisfies ServerFormRules;

/** The search for travel insurance: the answer is stored, with what the server's handler lays over it. */
export const journeyRules = {
  onChange({ref, value, item}, state, {change}) {
    // The field of the start, where it moves an early one, also reports the return from a short journey.
    if (ref === 'end_date' && item?.ref === 'start_date' && state.detail_type === 'รายปี') return {};
    return {
      [ref]: value,
      ...(!isTooLong(value) && callHandlerForPatch(change, journeyHandlerCall({ref, value, item, state}))),
    };
  },
  anyLength: true,
} satisfies ServerFormRules;
