import {takesText} from '@/forms/fields/typing';
import type {FieldChange} from '@/forms/fields/useFormScreen';

const whole = ['tel', 'age', 'sum_insured', 'amount', 'tunprakan'];

/** Whether a field takes what is typed. A browser has no number pad that would stop letters. */
export function takesNumber({ref, value, field}: FieldChange): boolean {
  if (whole.includes(ref)) return takesText(field, String(value), true);
  return field.format !== 'money' || /^\d*\.?\d*$/.test(String(value));
}
