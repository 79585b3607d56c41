import {extractAmount} from '@/core/lib/text/digits';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {KpiQuestion} from '@/forms/motor/driverQuestions';

// Answers are strings in the format that the premium requests expect.

type Answer = KpiQuestion['answer'];

const CHILD = 'มีบุตร';
export const UNKNOWN = 'ไม่ระบุ';

/** Returns the new answer after a press on the option `value`. Pressing the selected option again clears the answer. */
export const toggledAnswer = (answer: Answer, value: Answer) => (answer === value ? null : value);

/**
 * Parses an answer such as "หญิง / สมรสมีบุตร" (female, married, with children). `person` only contains the sex and the
 * marital status.
 */
export function parseSexAndFamilyAnswer(answer: Answer) {
  const person = answer?.replace(CHILD, '') || null;
  const isMarried = person?.split(' / ')[1] === 'สมรส';
  return {person, isMarried, hasChild: !!answer?.endsWith(CHILD)};
}

export const sexAndFamilyAnswer = (person: Answer, hasChild: boolean) => (hasChild ? `${person}${CHILD}` : person);

/**
 * Converts a value of the mileage field to an answer. The field reports text while the user types, and a number when
 * they press plus or minus. When they clear the field, the answer becomes `UNKNOWN`.
 */
export function parseMileage(input: string | number, previousAnswer: Answer): string {
  if (input === '') return UNKNOWN;
  // Leaves the field empty if the user presses minus while the mileage is unknown.
  if (previousAnswer === UNKNOWN && Number(input) < 0) return '';
  const mileage = Number(typeof input === 'number' ? input : extractAmount(input)) || 0;
  return mileage <= 0 ? '0' : convertStrToFormat(mileage, 'money');
}

/** Returns the questions, with `answered` in place of the question with the same `id`. */
export const withAnswer = (questions: readonly KpiQuestion[], answered: KpiQuestion) =>
  questions.map((question) => (question.id === answered.id ? answered : question));

export const withoutAnswers = (questions: readonly KpiQuestion[]) =>
  questions.map((question) => ({...question, answer: null}));

export const pickAnsweredQuestions = (questions: readonly KpiQuestion[]) => questions.filter(({answer}) => answer);
