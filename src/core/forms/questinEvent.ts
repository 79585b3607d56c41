import type {FormField, ValueMap} from '@/core/types/form';
import {flattenRows} from './fields';

/** A question of a list in which one answer opens further questions. */
export interface Question extends FormField {
  id: number;
  /** How many of the questions after it belong to the answer "yes". */
  moreDetail?: number;
}

/**
 * Shows the questions that follow an answer, or takes them and their answers back. Gives the new list, or nothing
 * for a question that has none to follow.
 */
export function questinEvent(
  questions: readonly Question[],
  catalogue: readonly Question[],
  ref: string,
  answer: unknown,
  answers: ValueMap,
): Question[] | undefined {
  const at = questions.findIndex((question) => question.ref === ref);
  const {id = 0, moreDetail = 0} = questions[at] ?? {};
  if (!moreDetail) return undefined;
  const ids = Array.from({length: moreDetail}, (_, index) => id + index + 1);
  const following = catalogue.filter((question) => ids.includes(question.id));
  const replaceFollowing = (replacement: readonly Question[]) => [
    ...questions.slice(0, at + 1),
    ...replacement,
    ...questions.slice(at + 1 + moreDetail),
  ];
  if (answer === 'yes') return replaceFollowing(following);

  for (const field of flattenRows(following)) answers[field.ref ?? ''] = '';
  return replaceFollowing(ids.map((id) => ({id})));
}
