import type {FieldOption, FormField, ValueMap} from '@/core/types/form';

/** What an option shows and what it stands for. A field names other keys for them, or sends empty ones. */
export const getLabelAndValue = ({labelKey, valueKey}: FormField, option: FieldOption) => ({
  label: option[labelKey || 'label'],
  value: option[valueKey || 'value'],
});

/** A field holds its options itself, or names the answer that does. */
export const findOptions = ({data, dataName}: FormField, answers: ValueMap): readonly FieldOption[] | undefined =>
  data && typeof data !== 'string' ? data : answers[data || dataName || ''];
