import type {FormField, ValueMap} from '@/core/types/form';
import {isEmptyAnswer} from './empty';
import {listOf} from './given';

/** The fields that take answers: a row stands for its children. */
export const withoutRows = (entries: readonly FormField[]): FormField[] =>
  listOf(entries).flatMap((entry) => (entry.type?.toUpperCase() === 'ROW' ? listOf(entry.rowitems) : [entry]));

/** The answers to some fields, as they are stored; of two fields with one name the later counts. */
export const answersOf = (fields: readonly FormField[], answers: ValueMap): ValueMap =>
  Object.fromEntries(fields.map(({ref = ''}) => [ref, answers[ref]]));

/** The same for a request: the empty text stands for every missing answer. */
export const textsOf = (fields: readonly FormField[], answers: ValueMap): ValueMap =>
  Object.fromEntries(fields.map(({ref = ''}) => [ref, isEmptyAnswer(answers[ref]) ? '' : answers[ref]]));
