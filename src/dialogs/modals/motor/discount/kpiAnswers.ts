import {extractAmount} from '@/core/lib/text/digits';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {KpiQuestion} from '@/forms/motor/driverQuestions';

// The answers are texts, as the insurer's calculation takes them.

type Answer = KpiQuestion['answer'];

const CHILD = 'มีบุตร';
export const UNKNOWN = 'ไม่ระบุ';

/** An answer after a press on one of its buttons: a second press takes it back. */
export const toggledAnswer = (answer: Answer, value: Answer) => (answer === value ? null : value);

/** Sex and marital status hold the tick for children as well, right after the status. */
export function parsePersonAnswer(answer: Answer) {
  const person = answer?.replace(CHILD, '') || null;
  const isMarried = person?.split(' / ')[1] === 'สมรส';
  return {person, isMarried, hasChild: !!answer?.endsWith(CHILD)};
}

export const personAnswer = (person: Answer, hasChild: boolean) => (hasChild ? `${person}${CHILD}` : person);

/** What the mileage field reports: a typed text, or the number after a step. */
export function parseMileage(reported: string | number, before: Answer): string {
  if (reported === '') return UNKNOWN;
  // There is nothing to take a step from.
  if (before === UNKNOWN && Number(reported) < 0) return '';
  const mileage = Number(typeof reported === 'number' ? reported : extractAmount(reported)) || 0;
  return mileage <= 0 ? '0' : convertStrToFormat(mileage, 'money');
}

/** The list with one question answered anew. */
export const withAnswer = (questions: readonly KpiQuestion[], answered: KpiQuestion) =>
  questions.map((question) => (question.id === answered.id ? answered : question));

export const withoutAnswers = (questions: readonly KpiQuestion[]) =>
  questions.map((question) => ({...question, answer: null}));

export const pickAnswered = (questions: readonly KpiQuestion[]) => questions.filter(({answer}) => answer);
