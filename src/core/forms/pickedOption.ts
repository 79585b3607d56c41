import type {FieldOption, FormField, ValueMap} from '@/core/types/form';

interface LabelAndValue {
  label: string;
  value: unknown;
}

/** Returns an option's label and value. Their keys are `label` and `value`, unless the field specifies others. */
export const getLabelAndValue = ({labelKey, valueKey}: FormField, option: FieldOption): LabelAndValue => ({
  label: option[labelKey || 'label'],
  value: option[valueKey || 'value'],
});

/** Returns the options of a field: its own, or those that `answers` contains under a key specified by the field. */
export const findOptions = ({data, dataName}: FormField, answers: ValueMap): readonly FieldOption[] | undefined =>
  data && typeof data !== 'string' ? data : answers[data || dataName || ''];
