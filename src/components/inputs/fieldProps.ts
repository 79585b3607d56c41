import type {LayoutChangeEvent, StyleProp, ViewStyle} from 'react-native';
import type {FormField} from '@/core/types/form';

/** Props shared by all inputs for forms without sections. */
export interface FieldProps {
  item: FormField;
  /** The value to display, usually the answer under the field's `ref`. */
  value?: unknown;
  containerStyle?: StyleProp<ViewStyle>;
  onChangeText?(ref: string, value: unknown, item?: FormField): void;
  onLayout?(event: LayoutChangeEvent, ref: string): void;
}

export const answerKey = ({ref = ''}: FormField) => ref;

export const isEditable = ({inputProp}: FormField) => inputProp?.editable ?? true;
