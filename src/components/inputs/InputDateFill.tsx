import {View} from 'react-native';
import {memoField} from '@/kit/base/memoField';
import {ValueInput} from '@/kit/base/ValueInput';
import {Caption} from './Caption';
import {answerKey, type FieldProps, isEditable} from './fieldProps';
import {inputStyles} from './inputStyles';

/** Extracts up to eight digits from typed text, and inserts slashes before the third and the fifth. */
const maskDate = (text: string) =>
  text
    .replace(/\D/g, '')
    .slice(0, 8)
    .replace(/^(\d{2})(\d)/, '$1/$2')
    .replace(/^(\d{2}\/\d{2})(\d)/, '$1/$2');

/** A date field in which the user types the date. `editable: false` only greys it out, and doesn't prevent typing. */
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
