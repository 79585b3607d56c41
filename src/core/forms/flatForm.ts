import type {FormField, ValueMap} from '@/core/types/form';
import {answersOf, textsOf, withoutRows} from './fields';
import {listOf} from './given';

/** The answers to the required fields of a plain field list, missing ones included. */
export const getRefbyForm = (form: readonly FormField[], answers: ValueMap): ValueMap =>
  answersOf(
    withoutRows(form).filter(({isRequire}) => isRequire === true),
    answers,
  );

/** The answers to all its fields, for a request. */
export const getValuebyForm = (form: readonly FormField[], answers: ValueMap): ValueMap =>
  textsOf(withoutRows(form), answers);

/** The same for a list or a record of fields, a row's own name included; a copy that shares nothing with the answers. */
export function getRefFromObject(answers: ValueMap, form: readonly FormField[] | Record<string, FormField>): ValueMap {
  const fields = Object.values<FormField>(form).flatMap((entry) => [...listOf(entry.rowitems), entry]);
  return structuredClone(
    textsOf(
      fields.filter(({ref}) => ref),
      answers,
    ),
  );
}
