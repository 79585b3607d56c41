import {flattenRows} from '@/core/forms/fields';
import type {FormPart} from '@/core/lib/files';
import type {ValueMap} from '@/core/types/form';
import type {FormCard} from '@/forms/fields/FormCards';

/** Answers that the server gets in other words, or that only the form itself needs. */
const toldOtherwise =
  /^(type_holder|birth_(day|month|year)|number_car|(name|tel|address|province|amphoe|district|zipcode)_new)$/;

/**
 * The answers of a job's form of which no part tells yet. They travel under the names of their fields, so that a new
 * field needs nothing but its definition.
 */
export function remainingParts(cards: readonly FormCard[], answers: ValueMap, parts: readonly FormPart[]): FormPart[] {
  const told = new Set(parts.map(([name]) => name));
  const entries = cards.flatMap(({form, more}) => [...form, ...(more?.form ?? [])]);
  // A photo that the server has already doesn't travel back.
  return flattenRows(entries.filter(({photo}) => !photo))
    .filter(({ref}) => ref && !told.has(ref) && !toldOtherwise.test(ref))
    .map(({ref = ''}) => [ref, answers[ref]]);
}
