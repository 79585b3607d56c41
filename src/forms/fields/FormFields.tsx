import {Form} from '@/components/inputs/Form';
import type {FormField} from '@/core/types/form';
import type {PartViews} from '@/kit/base/partViews';
import type {FormScreen} from './useFormScreen';

interface FormFieldsProps {
  form: readonly FormField[];
  screen: Pick<FormScreen, 'field'>;
  /** The map to which the form adds the views of its fields and rows, so that the screen can scroll to them. */
  partViews?: PartViews;
}

/** The fields of a form without sections. When an answer changes, only the fields and rows that use it re-render. */
export const FormFields = ({form, screen, partViews}: FormFieldsProps) =>
  form.map((item) => <Form key={item.ref ?? item.id} item={item} {...screen.field} partViews={partViews} />);
