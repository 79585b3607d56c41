import {isTextAllowed} from '@/forms/fields/typedText';
import type {FieldChange} from '@/forms/fields/useFormScreen';

const digitsOnlyRefs = ['tel', 'age', 'sum_insured', 'amount', 'tunprakan'];

/** Whether a field accepts the typed text. Fields for digits reject letters, as not every keyboard is a number pad. */
export const acceptsTypedText = ({ref, value, field}: FieldChange): boolean =>
  !digitsOnlyRefs.includes(ref) || isTextAllowed(field, String(value), true);
