import {isEmpty} from '@/core/forms/empty';
import {flattenRows} from '@/core/forms/fields';
import {formatFinishedNumber, isNumericQuestion} from '@/core/lib/text/numericAnswer';
import type {ValueMap} from '@/core/types/form';
import type {HealthQuestion, QuestionField} from './healthQuestions';

// The screen keeps the answers of all questions in one record. What is answered, and what is sent, follows from it alone.

/** The answers of one question by its fields' own names, "question1" to "question10". */
export type QuestionAnswers = Readonly<ValueMap>;

export const isNumeric = ({type, label}: QuestionField) => type === 'INPUT' && isNumericQuestion(label);

const slotKey = ({desc}: HealthQuestion) => `${desc}.slot`;

/** The company, illness or symptom on show, from 0. */
export const getActiveSlot = (question: HealthQuestion, values: ValueMap): number => values[slotKey(question)] ?? 0;

const answerKey = ({desc}: HealthQuestion, {ref, isRepeated}: QuestionField, slot: number) =>
  isRepeated ? `${desc}.${slot}.${ref}` : `${desc}.${ref}`;

/** A field with its place among all answers as its `ref`. */
export const bindFieldToSlot = (question: HealthQuestion, field: QuestionField, slot: number): QuestionField => ({
  ...field,
  ref: answerKey(question, field, slot),
  ...(field.dateRefs && {dateRefs: field.dateRefs.map((ref) => answerKey(question, {...field, ref}, slot))}),
  ...(field.rowitems && {rowitems: field.rowitems.map((item) => bindFieldToSlot(question, item, slot))}),
});

const fieldsOf = ({questions}: HealthQuestion) => flattenRows(questions).filter(({ref}) => ref) as QuestionField[];
const slotsOf = ({slots = 0}: HealthQuestion) => Array.from({length: slots}, (_, slot) => slot);

/** The answers to a question, of its companies, illnesses or symptoms only the one in that slot. */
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

/** The same for every slot. */
export const getAnswersOfSlots = (question: HealthQuestion, values: ValueMap) =>
  slotsOf(question).map((slot) => getQuestionAnswers(question, values, slot));

const isAsked = ({after = {}}: QuestionField, answers: QuestionAnswers) =>
  Object.entries(after).every(([ref, answer]) => answers[ref] === answer);

const askedFields = ({questions}: HealthQuestion, answers: QuestionAnswers) =>
  flattenRows(questions.filter((field) => isAsked(field, answers)));

/** Whether a question still asks for one of its answers. */
export const isAnswerNeeded = (question: HealthQuestion, answers: QuestionAnswers, place: number) =>
  askedFields(question, answers).some(({ref}) => ref === `question${place}`);

/** Whether a field shows. */
export const QCondition = (field: QuestionField, answers: QuestionAnswers) =>
  !!field.isAlwaysShown || isAsked(field, answers);

/** The answers that a question needs. The main one is needed also where it has no mark. */
export function OBJFillQuestion(question: HealthQuestion, answers: QuestionAnswers): QuestionAnswers {
  const needed = askedFields(question, answers).filter(({isRequire}) => isRequire);
  return Object.fromEntries(['question1', ...needed.map(({ref = ''}) => ref)].map((ref) => [ref, answers[ref]]));
}

/** The first field on show that lacks an answer. */
export function findMissingField(question: HealthQuestion, values: ValueMap) {
  const needed = OBJFillQuestion(question, getQuestionAnswers(question, values));
  return question.questions.find((field) => flattenRows([field]).some(({ref = ''}) => needed[ref] === ''));
}

/** Whether a question is answered as far as it shows that slot. */
const isFilled = (question: HealthQuestion, values: ValueMap, slot?: number) =>
  !isEmpty(OBJFillQuestion(question, getQuestionAnswers(question, values, slot)));

const repeatedFields = (question: HealthQuestion) => fieldsOf(question).filter(({isRepeated}) => isRepeated);

/**
 * The companies, illnesses or symptoms of which something is told, but not all. They would be sent half filled, although
 * another one shows.
 */
export const findUnfinishedSlots = (question: HealthQuestion, values: ValueMap): number[] =>
  slotsOf(question).filter(
    (slot) =>
      repeatedFields(question).some((field) => values[answerKey(question, field, slot)]) &&
      !isFilled(question, values, slot),
  );

export const isAnswered = (question: HealthQuestion, values: ValueMap) =>
  isFilled(question, values) && !findUnfinishedSlots(question, values).length;

// What changes among the answers.

export const showSlotPatch = (question: HealthQuestion, slot: number): ValueMap => ({[slotKey(question)]: slot});

/** Takes back the slot on show, which isn't complete, and returns to one that is. Nothing when there is none. */
export function removeSlotPatch(question: HealthQuestion, values: ValueMap): ValueMap | undefined {
  const slot = getActiveSlot(question, values);
  const complete = slotsOf(question).find((other) => isFilled(question, values, other));
  if (complete === undefined || isFilled(question, values, slot)) return undefined;
  const emptied = repeatedFields(question).map((field) => [answerKey(question, field, slot), '']);
  return {...Object.fromEntries(emptied), ...showSlotPatch(question, complete)};
}

/** Ticks an option of a check list, or unticks it. Then it can't be told about any more, either. */
export function tickPatch(question: HealthQuestion, values: ValueMap, label: string, isTicked: boolean): ValueMap {
  const key = `${question.desc}.question2`;
  const {[label]: _, ...others} = values[key] || {};
  const ticks = isTicked ? {...others, [label]: true} : others;
  const told = fieldsOf(question)
    .filter(({alt_select}) => alt_select)
    .flatMap((field) => slotsOf(question).map((slot) => answerKey(question, field, slot)))
    .filter((place) => !isTicked && values[place] === label);
  return {[key]: Object.keys(ticks).length ? ticks : '', ...Object.fromEntries(told.map((place) => [place, '']))};
}
