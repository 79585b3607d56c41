import {View} from 'react-native';
import {normalize} from '@/core/scaling';
import {createOptionButtons} from '../base/createOptionButtons';
import {memoField} from '../base/memoField';
import {ButtonSelect} from '../pieces/ButtonSelect';
import {useStyles} from '../theme/KuvProvider';
import {Caption} from './Caption';
import {type FieldProps, isRequired} from './fieldProps';
import {fieldStyles} from './styles';

/** Styles for five or more options, with less spacing so that short labels fit on one line. */
const crowded = {row: {gap: normalize(6)}, button: {paddingHorizontal: 1}};

/** Radio buttons in a row. Hidden if the field's `rule` sets `disabled`. */
export const RadioCustom = memoField((props: FieldProps) => {
  const {refs, value, item, label, data, rule, onChangeText} = props;
  const styles = useStyles(fieldStyles);
  if (rule?.disabled) return <View />;
  const choices = createOptionButtons(data, value, (pickedValue) => onChangeText?.(refs, pickedValue, item));
  const dense = choices.length > 4 ? crowded : undefined;
  return (
    <View role="radiogroup" aria-label={label} style={[styles.containerInputLabel, props.containerInputStyle]}>
      <Caption label={label} isRequired={isRequired(props)} style={[styles.label, props.labelStyle]} />
      <View style={[styles.options, dense?.row]}>
        {choices.map(
          ({key, option, buttonProps}) =>
            !option.hidden && <ButtonSelect key={key} {...buttonProps} btnStyle={dense?.button} />,
        )}
      </View>
    </View>
  );
});
