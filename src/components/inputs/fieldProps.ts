import type {LayoutChangeEvent, StyleProp, ViewStyle} from 'react-native';
import type {FormField} from '@/core/types/form';

/** What every input of the flat forms takes. Methods, so that a screen may name the type of its answers. */
export interface FieldProps {
  item: FormField;
  /** The answer under the field's `ref`. */
  value?: unknown;
  containerStyle?: StyleProp<ViewStyle>;
  onChangeText?(ref: string, value: unknown, item?: FormField): void;
  onLayout?(event: LayoutChangeEvent, ref: string): void;
}

export const refOf = ({ref = ''}: FormField) => ref;

export const isEditable = ({inputProp}: FormField) => inputProp?.editable ?? true;
