import type {FormField, ValueMap} from '@/core/types/form';
import {isEmptyAnswer} from './empty';
import {toList} from './given';

/** The fields that take answers: a row stands for its children. */
export const flattenRows = (entries: readonly FormField[]): FormField[] =>
  toList(entries).flatMap((entry) => (entry.type?.toUpperCase() === 'ROW' ? toList(entry.rowitems) : [entry]));

/** The entries with each of their fields changed, those of a row one by one. */
export const mapFields = (entries: readonly FormField[], change: (field: FormField) => FormField): FormField[] =>
  toList(entries).map((entry) =>
    entry.rowitems ? {...entry, rowitems: mapFields(entry.rowitems, change)} : change(entry),
  );

/** An entry of a flat form is known by its field, a row by its first one. */
export const entryKey = ({ref, rowitems}: FormField): string => ref ?? rowitems?.[0]?.ref ?? '';

/** The answers to some fields, as they are stored; of two fields with one name the later counts. */
export const pickFieldAnswers = (fields: readonly FormField[], answers: ValueMap): ValueMap =>
  Object.fromEntries(fields.map(({ref = ''}) => [ref, answers[ref]]));

/** The same for a request: the empty text stands for every missing answer. */
export const pickRequestAnswers = (fields: readonly FormField[], answers: ValueMap): ValueMap =>
  Object.fromEntries(fields.map(({ref = ''}) => [ref, isEmptyAnswer(answers[ref]) ? '' : answers[ref]]));

const typedTypes = ['INPUT', 'INPUT_CUSTOM', 'NUMERIC', ''];

/** Whether the answer to a field is typed, not chosen. */
export const isTextField = ({type}: FormField) => typedTypes.includes((type ?? 'INPUT').toUpperCase());
