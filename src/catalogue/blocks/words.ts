import type {FormField, FormGroup} from '@/core/types/form';
import {type Choice, input, row} from '@/forms/fields/fields';
import {always, group, is} from '../fields';
import * as numbered from './numbered';

// Functions that create parts of the health and accident forms. The `ref` of a field is also its `id`.

export const text = (ref: string, label: string, more?: FormField) => input(ref, ref, label, more);
export const requiredText = (ref: string, label: string, more?: FormField) => numbered.ask(ref, ref, label, more);
export const requiredDropdown = (
  ref: string,
  label: string,
  data: string,
  placeholder = `เลือก${label}`,
  more?: FormField,
) => numbered.pick(ref, ref, label, data, placeholder, more);
export const requiredRadio = (ref: string, label: string, ...choices: Choice[]) =>
  numbered.choose(ref, ref, label, choices);
export const line = (...fields: FormField[]) => row(fields.map(({ref}) => ref).join(), fields);

export const yesNo = [
  ['ใช่', 'yes'],
  ['ไม่ใช่', 'no'],
] as const;
export const everOrNever = [
  ['เคย', 'yes'],
  ['ไม่เคย', 'no'],
] as const;
export const smokes = [
  ['สูบ', 'yes'],
  ['ไม่สูบ', 'no'],
] as const;

/** Returns a group of fields that is only shown if `question` was answered with `answer`. */
export const follow = (question: string, answer: string, ...fields: FormField[]): FormGroup =>
  group(`${question}_${answer}`, is(question, answer), fields);

export const specify = (ref: string, label = 'โปรดระบุ', placeholder = label) =>
  requiredText(ref, label, {placeholder, inputProp: {editable: true}});

/** Returns a group that consists of one question. */
export const question = (ref: string, label: string, choices: readonly Choice[] = yesNo, when = always): FormGroup =>
  group(ref, when, [requiredRadio(ref, label, ...choices)]);

/** Returns a question and the fields for explaining the answer "yes", by default a single text field. */
export const explained = (
  ref: string,
  label: string,
  details: readonly FormField[] = [specify(`${ref}_detail`)],
  choices?: readonly Choice[],
): FormGroup[] => [question(ref, label, choices), follow(ref, 'yes', ...details)];

/** Adds a headline above the first group. */
export const withHeadline = (form_headline: string, [first, ...rest]: readonly FormGroup[]): FormGroup[] => [
  {...first, form_headline},
  ...rest,
];

export type Questions = readonly (readonly [ref: string, label: string])[];
export const allExplained = (questions: Questions) => questions.flatMap(([ref, label]) => explained(ref, label));
