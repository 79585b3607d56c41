/*
 * Turns a field's `data` and current `value` into buttons and reports a pick through
 * `onChangeText`. It stores no answer itself, so the parent has to pass the new `value` back.
 */
import {View} from 'react-native';
import {normalize} from '@/core/scaling';
import {createOptionButtons} from '../base/createOptionButtons';
import {memoField} from '../base/memoField';
import {ButtonList} from '../pieces/ButtonList';
import {useStyles} from '../theme/KuvProvider';
import {Caption} from './Caption';
import type {FieldProps} from './fieldProps';
import {fieldStyles} from './styles';

/** Radio buttons in a column, with optional icons. */
export const RadioListCustom = memoField(({refs, value, item, label, data, onChangeText}: FieldProps) => {
  const styles = useStyles(fieldStyles);
  // For a radio list inside a row, `item` is the row's definition and not the field's own, so a
  // handler has to identify the answer by `refs`.
  const choices = createOptionButtons(data, value, (pickedValue) => onChangeText?.(refs, pickedValue, item));
  return (
    <View role="radiogroup" aria-label={label}>
      <Caption label={label} style={[styles.label, {marginTop: normalize(10)}]} />
      <View style={{marginTop: normalize(4)}}>
        {choices.map(({key, option, buttonProps}) => (
          <ButtonList key={key} {...buttonProps} icon={option.icon} />
        ))}
      </View>
    </View>
  );
});
