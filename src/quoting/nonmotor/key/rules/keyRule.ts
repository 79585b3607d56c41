import type {KeyLists} from '@/core/records/nonMotor';
import type {FieldOption, ValueMap} from '@/core/types/form';

/** The answers that the rules read. The server's forms have more. */
export interface ReadAnswers {
  type_insure?: string;
  company?: string;
  birth_year?: string;
  /** Whether the journey is within Thailand or abroad. */
  travel_type?: string;
  /** Whether a journey abroad starts or ends in Thailand. */
  travel_type_detail?: string;
  /** Whether the cover is for a single journey or a whole year. */
  travel_time?: string;
  start_date?: string;
}

/** A new answer, before it is stored. */
export interface KeyAnswer {
  /** The text to store: the answer itself, or the label of an option that was selected in a sheet. */
  text: string;
  /** The value of an option that was selected in a sheet. */
  value?: unknown;
  /** The option that was selected in a sheet; `undefined` for other answers. */
  option?: FieldOption;
  /** The answers before the change. */
  values: ReadAnswers;
  lists: KeyLists;
  now: Date;
}

/** Returns how a new answer changes the form's values. Can also correct the new answer itself. */
export type KeyRule = (answer: KeyAnswer) => ValueMap;

/** The form rules of a line of business, keyed by the `ref` of the answered field. */
export interface LineRules {
  /** Rules for typed text, radio buttons and dates. */
  typed?: Record<string, KeyRule>;
  /** Rules for options that are selected in a sheet. */
  picked?: Record<string, KeyRule>;
}

export const blankAnswers = (...refs: string[]): ValueMap => Object.fromEntries(refs.map((ref) => [ref, '']));
