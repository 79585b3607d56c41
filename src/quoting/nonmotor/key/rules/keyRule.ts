import type {KeyLists} from '@/core/records/nonMotor';
import type {FieldOption, ValueMap} from '@/core/types/form';

/** An answer that is about to be stored. */
export interface KeyAnswer {
  /** What is stored of it: the typed text, or the label of the picked option. */
  text: string;
  /** What a picked option stands for. */
  value?: unknown;
  /** The picked option. */
  option?: FieldOption;
  /** All answers as they were before. */
  values: ValueMap;
  lists: KeyLists;
  now: Date;
}

/** What an answer changes besides itself; what it says of its own field wins. */
export type KeyRule = (answer: KeyAnswer) => ValueMap;

/** The rules of a line of insurance, by the fields' `ref`. */
export interface LineRules {
  /** Typed answers, one of a few buttons, and days. */
  typed?: Record<string, KeyRule>;
  /** Options picked in a sheet. */
  picked?: Record<string, KeyRule>;
}

export const blankAnswers = (...refs: string[]): ValueMap => Object.fromEntries(refs.map((ref) => [ref, '']));
