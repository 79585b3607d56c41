import type {FormField, ValueMap} from '@/core/types/form';
import {flattenRows, pickAnswersOrEmptyStrings, pickFieldAnswers} from './fields';
import {toList} from './given';

/** Returns the answers to the required fields of a form without sections. Includes fields without an answer. */
export const getRefbyForm = (form: readonly FormField[], answers: ValueMap): ValueMap =>
  pickFieldAnswers(
    flattenRows(form).filter(({isRequire}) => isRequire === true),
    answers,
  );

/** Returns the answers to all fields of a form without sections, for a request. */
export const getValuebyForm = (form: readonly FormField[], answers: ValueMap): ValueMap =>
  pickAnswersOrEmptyStrings(flattenRows(form), answers);

/**
 * Returns a deep copy of the answers to all fields, for a request. The fields can be in a list or in an object. A row
 * with its own `ref` is treated as a field, too.
 */
export function getRefFromObject(answers: ValueMap, form: readonly FormField[] | Record<string, FormField>): ValueMap {
  const fields = Object.values<FormField>(form).flatMap((entry) => [...toList(entry.rowitems), entry]);
  return structuredClone(
    pickAnswersOrEmptyStrings(
      fields.filter(({ref}) => ref),
      answers,
    ),
  );
}
