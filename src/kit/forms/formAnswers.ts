import {isEmpty as isAnyEmpty} from '@/core/forms/empty';
import {getRefbyAPIForm, getValuebyFormAPI} from '@/core/forms/sectionedForm';
import type {FormDefinition, ValueMap} from '@/core/types/form';

/**
 * Whether an answer is missing in the record `tested`. With "sectionForm", `tested` is a form definition instead, and
 * the answers in `state` to its visible required fields are checked.
 */
export const isEmpty = (tested: object = {}, state: ValueMap = {}, mode: 'object' | 'sectionForm' = 'object') =>
  isAnyEmpty(mode === 'sectionForm' ? getRefbyAPIForm((tested as FormDefinition)[0], state) : tested);

/** Returns the answers to the visible fields of a sectioned form, for use in a request. */
export const getValuebyForm = (form: FormDefinition = [], state: ValueMap, _mode: 'sectionForm' = 'sectionForm') =>
  getValuebyFormAPI(form[0], state);
