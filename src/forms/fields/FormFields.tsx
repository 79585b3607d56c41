import {Form} from '@/components/inputs/Form';
import type {FormField} from '@/core/types/form';
import type {Heights} from '@/kit/base/heights';
import type {FormScreen} from './useFormScreen';

interface FormFieldsProps {
  form: readonly FormField[];
  screen: Pick<FormScreen, 'field'>;
  /** Gets how far below the first field each one begins, by its `entryKey`. */
  heights?: Heights;
}

/** The fields of a flat form. A change redraws only the fields that show it. */
export const FormFields = ({form, screen, heights}: FormFieldsProps) =>
  form.map((item) => <Form key={item.ref ?? item.id} item={item} {...screen.field} heights={heights} />);
