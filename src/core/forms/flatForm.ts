import type {FormField, ValueMap} from '@/core/types/form';
import {flattenRows, pickFieldAnswers, pickRequestAnswers} from './fields';
import {toList} from './given';

/** The answers to the required fields of a plain field list, missing ones included. */
export const getRefbyForm = (form: readonly FormField[], answers: ValueMap): ValueMap =>
  pickFieldAnswers(
    flattenRows(form).filter(({isRequire}) => isRequire === true),
    answers,
  );

/** The answers to all its fields, for a request. */
export const getValuebyForm = (form: readonly FormField[], answers: ValueMap): ValueMap =>
  pickRequestAnswers(flattenRows(form), answers);

/** The same for a list or a record of fields, a row's own name included; a copy that shares nothing with the answers. */
export function getRefFromObject(answers: ValueMap, form: readonly FormField[] | Record<string, FormField>): ValueMap {
  const fields = Object.values<FormField>(form).flatMap((entry) => [...toList(entry.rowitems), entry]);
  return structuredClone(
    pickRequestAnswers(
      fields.filter(({ref}) => ref),
      answers,
    ),
  );
}
