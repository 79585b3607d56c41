import type {FormField, ValueMap} from '@/core/types/form';
import {flattenRows} from './fields';

/** A question that can have follow-up questions. */
export interface Question extends FormField {
  id: number;
}

/**
 * Returns the updated list of questions when the user answers the question `ref`. The answer "yes" adds its follow-up
 * questions. Any other answer replaces them with empty placeholders, and clears the answers to them in `answers`.
 * Returns `undefined` if the question has no follow-up questions.
 */
export function questinEvent(
  questions: readonly Question[],
  catalogue: readonly Question[],
  ref: string,
  answer: unknown,
  answers: ValueMap,
): Question[] | undefined {
  const questionIndex = questions.findIndex((question) => question.ref === ref);
  const {id = 0, moreDetail = 0} = questions[questionIndex] ?? {};
  if (!moreDetail) return undefined;
  const ids = Array.from({length: moreDetail}, (_, index) => id + index + 1);
  const following = catalogue.filter((question) => ids.includes(question.id));
  const replaceFollowing = (replacement: readonly Question[]) => [
    ...questions.slice(0, questionIndex + 1),
    ...replacement,
    ...questions.slice(questionIndex + 1 + moreDetail),
  ];
  if (answer === 'yes') return replaceFollowing(following);

  for (const field of flattenRows(following)) answers[field.ref ?? ''] = '';
  return replaceFollowing(ids.map((id) => ({id})));
}
