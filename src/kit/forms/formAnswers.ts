import {isEmpty as isAnyEmpty} from '@/core/forms/empty';
import {getRefbyAPIForm, getValuebyFormAPI} from '@/core/forms/sectionedForm';
import type {FormDefinition, ValueMap} from '@/core/types/form';

/**
 * Whether the record `tested` contains an empty answer. In the mode "sectionForm", checks the answers in `state` to the
 * visible required fields of the form definition `tested`.
 */
export const isEmpty = (tested: object = {}, state: ValueMap = {}, mode: 'object' | 'sectionForm' = 'object') =>
  isAnyEmpty(mode === 'sectionForm' ? getRefbyAPIForm((tested as FormDefinition)[0], state) : tested);

/** Returns the answers to the visible fields of a sectioned form, for use in a request. */
export const getValuebyForm = (form: FormDefinition = [], state: ValueMap, _mode: 'sectionForm' = 'sectionForm') =>
  getValuebyFormAPI(form[0], state);
