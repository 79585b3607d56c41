import {View} from 'react-native';
import {memoField} from '@/kit/base/memoField';
import {ValueInput} from '@/kit/base/ValueInput';
import {Caption} from './Caption';
import {answerKey, type FieldProps, isEditable} from './fieldProps';
import {inputStyles} from './inputStyles';

/** Formats typed digits as a date: `MM/DD/YYYY`. */
const maskDate = (text: string) =>
  text
    .replace(/\D/g, '')
    .slice(0, 8)
    .replace(/^(\d{2})(\d)/, '$1/$2')
    .replace(/^(\d{2}\/\d{2})(\d)/, '$1/$2');

/** A date field in which the user types the date. With `editable: false`, it is grey, but the user can still type. */
export const InputDateFill = memoField(({item, value, containerStyle, onChangeText}: FieldProps) => (
  <View style={[inputStyles.field, containerStyle]}>
    <Caption label={item.label} isRequire={item.isRequire} />
    <ValueInput
      aria-label={item.label}
      value={value}
      keyboardType="number-pad"
      onChangeText={(text) => onChangeText?.(answerKey(item), maskDate(text))}
      focusStyle={inputStyles.focused}
      style={[inputStyles.value, inputStyles.box, !isEditable(item) && inputStyles.readOnly, item.inputStyle]}
    />
  </View>
));
