import type {FieldOption, FormField} from '@/core/types/form';

/** What an option shows and what it stands for. A field names other keys for them, or sends empty ones. */
export const pickedOption = ({labelKey, valueKey}: FormField, option: FieldOption) => ({
  label: option[labelKey || 'label'],
  value: option[valueKey || 'value'],
});
