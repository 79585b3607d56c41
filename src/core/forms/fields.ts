import type {FieldOption, FormField, ValueMap} from '@/core/types/form';
import {isEmptyAnswer} from './empty';
import {toList} from './given';

/** Returns the fields of a form in a single list, including those in rows. */
export const flattenRows = (entries: readonly FormField[]): FormField[] =>
  toList(entries).flatMap((entry) => (entry.type?.toUpperCase() === 'ROW' ? toList(entry.rowitems) : [entry]));

/** Returns the form after applying `change` to each field, including the fields in rows. */
export const mapFields = (entries: readonly FormField[], change: (field: FormField) => FormField): FormField[] =>
  toList(entries).map((entry) =>
    entry.rowitems ? {...entry, rowitems: mapFields(entry.rowitems, change)} : change(entry),
  );

/** Returns the key of a field or row in a form: its `ref`, or the `ref` of the first field in the row. */
export const entryKey = ({ref, rowitems}: FormField): string => ref ?? rowitems?.[0]?.ref ?? '';

/** Returns the answers to the given fields, as they are stored. */
export const pickFieldAnswers = (fields: readonly FormField[], answers: ValueMap): ValueMap =>
  Object.fromEntries(fields.map(({ref = ''}) => [ref, answers[ref]]));

/** Returns the answers to the given fields for a request. Missing answers become empty strings. */
export const pickAnswersOrEmptyStrings = (fields: readonly FormField[], answers: ValueMap): ValueMap =>
  Object.fromEntries(fields.map(({ref = ''}) => [ref, isEmptyAnswer(answers[ref]) ? '' : answers[ref]]));

/** Returns the options of a field whose `data` is the option list itself. */
export const getInlineOptions = (field: FormField | null | undefined) => (field?.data ?? []) as readonly FieldOption[];

const typedTypes = ['INPUT', 'INPUT_CUSTOM', 'NUMERIC', ''];

/** Whether the user types a text or a number into a field. `false` for typed dates (`DATEINPUT`). */
export const isTextField = ({type}: FormField) => typedTypes.includes((type ?? 'INPUT').toUpperCase());
