import {takesText} from '@/forms/fields/typing';
import type {FieldChange} from '@/forms/fields/useFormScreen';

const digitsOnlyRefs = ['tel', 'age', 'sum_insured', 'amount', 'tunprakan'];

/** Whether a field takes what is typed. A browser has no number pad that would stop letters. */
export const acceptsTypedText = ({ref, value, field}: FieldChange): boolean =>
  !digitsOnlyRefs.includes(ref) || takesText(field, String(value), true);
