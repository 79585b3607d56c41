import {isTextAllowed} from '@/forms/fields/typedText';
import type {FieldChange} from '@/forms/fields/useFormScreen';

const digitsOnlyRefs = ['tel', 'age', 'sum_insured', 'amount', 'tunprakan'];

/** Whether a field accepts the typed text. Browsers have no number pad that would prevent letters. */
export const acceptsTypedText = ({ref, value, field}: FieldChange): boolean =>
  !digitsOnlyRefs.includes(ref) || isTextAllowed(field, String(value), true);
