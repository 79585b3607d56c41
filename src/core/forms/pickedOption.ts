import type {FieldOption, FormField, ValueMap} from '@/core/types/form';

/** Returns the label and the value of an option. The field may define other keys for them; empty keys are ignored. */
export const getLabelAndValue = ({labelKey, valueKey}: FormField, option: FieldOption) => ({
  label: option[labelKey || 'label'],
  value: option[valueKey || 'value'],
});

/** Returns the options of a field. The field either contains them, or the key under which `answers` contains them. */
export const findOptions = ({data, dataName}: FormField, answers: ValueMap): readonly FieldOption[] | undefined =>
  data && typeof data !== 'string' ? data : answers[data || dataName || ''];
