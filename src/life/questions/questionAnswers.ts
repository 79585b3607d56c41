import {isEmpty} from '@/core/forms/empty';
import {flattenRows} from '@/core/forms/fields';
import {formatFinishedNumber, isNumericQuestion} from '@/core/lib/text/numericAnswer';
import type {ValueMap} from '@/core/types/form';
import type {HealthQuestion, QuestionField} from './healthQuestions';

// The form stores the answers to all questions in one record, under keys such as "Q4.question2". Some fields are
// answered separately for several companies, illnesses or symptoms. Each of these has a slot, numbered from 0:
// "Q12.0.question4" is an answer about the first illness.

/** The answers to one question, keyed by the `ref` of their field: "question1" to "question10". */
export type QuestionAnswers = Readonly<ValueMap>;

export const isNumeric = ({type, label}: QuestionField) => type === 'INPUT' && isNumericQuestion(label);

const slotKey = ({desc}: HealthQuestion) => `${desc}.slot`;

/** Returns the number of the selected slot. */
export const getActiveSlot = (question: HealthQuestion, values: ValueMap): number => values[slotKey(question)] ?? 0;

const answerKey = ({desc}: HealthQuestion, {ref, isRepeated}: QuestionField, slot: number) =>
  isRepeated ? `${desc}.${slot}.${ref}` : `${desc}.${ref}`;

/** Returns a copy of a field for one slot. Its `ref` is the key under which the form stores the answer. */
export const bindFieldToSlot = (question: HealthQuestion, field: QuestionField, slot: number): QuestionField => ({
  ...field,
  ref: answerKey(question, field, slot),
  ...(field.dateRefs && {dateRefs: field.dateRefs.map((ref) => answerKey(question, {...field, ref}, slot))}),
  ...(field.rowitems && {rowitems: field.rowitems.map((item) => bindFieldToSlot(question, item, slot))}),
});

const fieldsOf = ({questions}: HealthQuestion) => flattenRows(questions).filter(({ref}) => ref) as QuestionField[];
const slotsOf = ({slots = 0}: HealthQuestion) => Array.from({length: slots}, (_, slot) => slot);

/**
 * Returns the answers to a question. For fields with several slots, returns the answer in the given slot, by default
 * the selected one.
 */
export const getQuestionAnswers = (
  question: HealthQuestion,
  values: ValueMap,
  slot = getActiveSlot(question, values),
): QuestionAnswers =>
  Object.fromEntries(
    fieldsOf(question).map((field) => {
      const answer = values[answerKey(question, field, slot)] ?? '';
      return [field.ref, isNumeric(field) ? formatFinishedNumber(answer) : answer];
    }),
  );

const ticksKey = ({desc}: HealthQuestion) => `${desc}.question2`;

/** Returns the ticked options of a question's checklists, keyed by label. */
export const getTicks = (question: HealthQuestion, values: ValueMap): Readonly<Record<string, true>> =>
  values[ticksKey(question)] || {};

/** Returns the answers to a question for each of its slots. */
export const getAnswersOfAllSlots = (question: HealthQuestion, values: ValueMap) =>
  slotsOf(question).map((slot) => getQuestionAnswers(question, values, slot));

const isAsked = ({onlyIf = {}}: QuestionField, answers: QuestionAnswers) =>
  Object.entries(onlyIf).every(([ref, answer]) => answers[ref] === answer);

const askedFields = ({questions}: HealthQuestion, answers: QuestionAnswers) =>
  flattenRows(questions.filter((field) => isAsked(field, answers)));

/** Whether the field `question${number}` applies, given the other answers to the question. */
export const isAnswerNeeded = (question: HealthQuestion, answers: QuestionAnswers, number: number) =>
  askedFields(question, answers).some(({ref}) => ref === `question${number}`);

/** Whether a field is visible. */
export const QCondition = (field: QuestionField, answers: QuestionAnswers) =>
  !!field.isAlwaysShown || isAsked(field, answers);

/**
 * Returns the answers to all required fields of a question, including empty answers. `question1` is always required,
 * even if its field isn't marked as required.
 */
export function OBJFillQuestion(question: HealthQuestion, answers: QuestionAnswers): QuestionAnswers {
  const needed = askedFields(question, answers).filter(({isRequire}) => isRequire);
  return Object.fromEntries(['question1', ...needed.map(({ref = ''}) => ref)].map((ref) => [ref, answers[ref]]));
}

/** Returns the first visible field that lacks a required answer, if any. */
export function findMissingField(question: HealthQuestion, values: ValueMap) {
  const needed = OBJFillQuestion(question, getQuestionAnswers(question, values));
  return question.questions.find((field) => flattenRows([field]).some(({ref = ''}) => needed[ref] === ''));
}

/**
 * Whether all required answers to a question are given. For fields with several slots, only checks the answer in the
 * given slot, by default the selected one.
 */
const isFilled = (question: HealthQuestion, values: ValueMap, slot?: number) =>
  !isEmpty(OBJFillQuestion(question, getQuestionAnswers(question, values, slot)));

const repeatedFields = (question: HealthQuestion) => fieldsOf(question).filter(({isRepeated}) => isRepeated);

/**
 * Returns the slots that are only partly filled in. The user has to complete them, as all slots are sent, not only the
 * selected one.
 */
export const findUnfinishedSlots = (question: HealthQuestion, values: ValueMap): number[] =>
  slotsOf(question).filter(
    (slot) =>
      repeatedFields(question).some((field) => values[answerKey(question, field, slot)]) &&
      !isFilled(question, values, slot),
  );

export const isAnswered = (question: HealthQuestion, values: ValueMap) =>
  isFilled(question, values) && !findUnfinishedSlots(question, values).length;

// The following functions return changes to the answers.

export const showSlotPatch = (question: HealthQuestion, slot: number): ValueMap => ({[slotKey(question)]: slot});

/**
 * Clears the selected slot and selects a complete one instead. Returns `undefined` if the selected slot is already
 * complete, or if there is no complete slot.
 */
export function removeSlotPatch(question: HealthQuestion, values: ValueMap): ValueMap | undefined {
  const slot = getActiveSlot(question, values);
  const complete = slotsOf(question).find((other) => isFilled(question, values, other));
  if (complete === undefined || isFilled(question, values, slot)) return undefined;
  const emptied = repeatedFields(question).map((field) => [answerKey(question, field, slot), '']);
  return {...Object.fromEntries(emptied), ...showSlotPatch(question, complete)};
}

/** Ticks or unticks an option of a checklist. Unticking also clears the dropdowns in which the option was selected. */
export function tickPatch(question: HealthQuestion, values: ValueMap, label: string, isTicked: boolean): ValueMap {
  const {[label]: _, ...others} = getTicks(question, values);
  const ticks = isTicked ? {...others, [label]: true} : others;
  const keysToClear = fieldsOf(question)
    .filter(({alt_select}) => alt_select)
    .flatMap((field) => slotsOf(question).map((slot) => answerKey(question, field, slot)))
    .filter((fieldKey) => !isTicked && values[fieldKey] === label);
  return {
    [ticksKey(question)]: Object.keys(ticks).length ? ticks : '',
    ...Object.fromEntries(keysToClear.map((fieldKey) => [fieldKey, ''])),
  };
}
