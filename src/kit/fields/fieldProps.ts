import type {StyleProp, TextStyle, ViewStyle} from 'react-native';
import type {FormField, ValueMap} from '@/core/types/form';

export {isRequired} from '@/core/forms/missing';

/** What the kit's fields have in common. A renderer hands them the entries of the field record. */
export interface FieldProps
  extends Pick<
    FormField,
    'label' | 'placeholder' | 'isRequire' | 'rule' | 'inputProp' | 'minLength' | 'maxLength' | 'format' | 'data'
  > {
  /** The name of the answer. */
  refs: string;
  value?: unknown;
  /** Answers of any length will do, whatever the field says. */
  anyLength?: boolean;
  /** The field record; for a field in a row the record of the row. Handed back with a change. */
  item?: FormField;
  labelStyle?: StyleProp<TextStyle>;
  valueStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  /** Laid over the field's outer block. */
  containerInputStyle?: StyleProp<ViewStyle>;
  onChangeText?(ref: string, value: ValueMap[string], item?: FormField): void;
}

type Rules = Pick<FieldProps, 'rule' | 'inputProp'>;

/** Whether the box looks editable: neither setting speaks of it, or one of them allows it. */
export const looksEditable = ({rule, inputProp}: Rules) => {
  const settings = [rule?.editable, inputProp?.editable].filter((setting) => setting !== undefined && setting !== null);
  return settings.length === 0 || settings.includes(true);
};

/** Whether the box lets type: the text box's own setting counts before the server's rule. */
export const isTypingAllowed = ({rule, inputProp}: Rules) => inputProp?.editable ?? rule?.editable ?? true;
