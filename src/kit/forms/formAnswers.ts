import {isEmpty as isAnyEmpty} from '@/core/forms/empty';
import {getRefbyAPIForm, getValuebyFormAPI} from '@/core/forms/sectionedForm';
import type {FormDefinition, ValueMap} from '@/core/types/form';

/**
 * Whether an answer is missing: one of the given record, or, with "sectionForm", one that a form requires in the
 * parts of it that are shown.
 */
export const isEmpty = (tested: object = {}, state: ValueMap = {}, mode: 'object' | 'sectionForm' = 'object') =>
  isAnyEmpty(mode === 'sectionForm' ? getRefbyAPIForm((tested as FormDefinition)[0], state) : tested);

/** The answers to the shown fields of a sectioned form, for a request. */
export const getValuebyForm = (form: FormDefinition = [], state: ValueMap, _mode: 'sectionForm' = 'sectionForm') =>
  getValuebyFormAPI(form[0], state);
