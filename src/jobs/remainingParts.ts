import {flattenRows} from '@/core/forms/fields';
import type {FormPart} from '@/core/lib/files';
import type {ValueMap} from '@/core/types/form';
import type {FormCard} from '@/forms/fields/FormCards';

/** Matches the `ref`s of answers that are sent under other names, in another format or not at all. */
const excludedRefs =
  /^(type_holder|birth_(day|month|year)|number_car|(name|tel|address|province|amphoe|district|zipcode)_new)$/;

/**
 * Returns the answers that `parts` doesn't contain yet, under the names of their fields. New fields in the form
 * definition are therefore sent without further code.
 */
export function remainingParts(cards: readonly FormCard[], answers: ValueMap, parts: readonly FormPart[]): FormPart[] {
  const sentNames = new Set(parts.map(([name]) => name));
  const entries = cards.flatMap(({form, secondForm}) => [...form, ...(secondForm?.form ?? [])]);
  // Leaves out photos, as `parts` already contains those that have to be uploaded.
  return flattenRows(entries.filter(({photo}) => !photo))
    .filter(({ref}) => ref && !sentNames.has(ref) && !excludedRefs.test(ref))
    .map(({ref = ''}) => [ref, answers[ref]]);
}
