import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import type {FormField} from '@/core/types/form';

export {isRequired} from '@/core/forms/missing';

/** Common props of the kit's fields. Most of them come from the field's definition. */
export interface FieldProps
  extends Pick<
    FormField,
    'label' | 'placeholder' | 'isRequire' | 'rule' | 'inputProp' | 'minLength' | 'maxLength' | 'format' | 'data'
  > {
  /** The key of the answer in the form values. */
  refs: string;
  value?: unknown;
  /** Whether an answer of any length counts as complete, whatever the field's definition says. */
  anyLength?: boolean;
  /** The definition of the field, or of the row that contains it. Passed on to `onChangeText`. */
  item?: FormField;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** Merged into the style of the field's outer container. */
  containerInputStyle?: StyleProp<ViewStyle>;
  onChangeText?(ref: string, value: unknown, item?: FormField): void;
}

type Rules = Pick<FieldProps, 'rule' | 'inputProp'>;

/** Whether the field looks editable: `editable` is `true` in `rule` or `inputProp`, or set in neither of them. */
export const looksEditable = ({rule, inputProp}: Rules) => {
  const settings = [rule?.editable, inputProp?.editable].filter((setting) => setting !== undefined && setting !== null);
  return settings.length === 0 || settings.includes(true);
};

/** Whether the user can edit the field. The setting in `inputProp` takes precedence over the server's `rule`. */
export const isTypingAllowed = ({rule, inputProp}: Rules) => inputProp?.editable ?? rule?.editable ?? true;
