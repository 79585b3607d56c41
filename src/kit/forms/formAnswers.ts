import {isEmpty as isAnyEmpty} from '@/core/forms/empty';
import {getRefbyAPIForm, getValuebyFormAPI} from '@/core/forms/sectionedForm';
import type {FormDefinition, ValueMap} from '@/core/types/form';

/** Whether an answer is missing: any of the given ones, or any that the shown part of a sectioned form requires. */
export function isEmpty(answers: object, _state?: ValueMap, mode?: 'object'): boolean;
export function isEmpty(form: FormDefinition, state: ValueMap, mode: 'sectionForm'): boolean;
export function isEmpty(tested: object, state: ValueMap = {}, mode?: 'object' | 'sectionForm'): boolean {
  return isAnyEmpty(mode === 'sectionForm' ? getRefbyAPIForm((tested as FormDefinition)[0], state) : tested);
}

/** The answers to the shown fields of a sectioned form, for a request. */
export const getValuebyForm = (form: FormDefinition, state: ValueMap, _mode: 'sectionForm') =>
  getValuebyFormAPI(form[0], state);
