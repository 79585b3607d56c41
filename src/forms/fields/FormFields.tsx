import {Form} from '@/components/inputs/Form';
import type {FormField} from '@/core/types/form';
import type {FormScreen} from './useFormScreen';

interface FormFieldsProps {
  form: readonly FormField[];
  screen: Pick<FormScreen, 'field'>;
}

/** The fields of a flat form. A change redraws only the fields that show it. */
export const FormFields = ({form, screen}: FormFieldsProps) =>
  form.map((item) => <Form key={item.ref ?? item.id} item={item} {...screen.field} />);
