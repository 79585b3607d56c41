/*
 * Places an amount box between two buttons that change the stored amount by a fixed step. Buttons
 * and box both report through `onChangeText`, and the new amount appears once the owner passes it
 * back as `value`.
 */
import {View} from 'react-native';
import {memoField} from '../base/memoField';
import {addStep, DEFAULT_STEP} from '../base/steps';
import {ValueInput} from '../base/ValueInput';
import {ButtonMain} from '../pieces/ButtonMain';
import {useStyles, useTheme} from '../theme/KuvProvider';
import {Caption} from './Caption';
import {type FieldProps, isRequired} from './fieldProps';
import {fieldStyles} from './styles';

/**
 * A field for an amount, with a plus and a minus button. `onChangeText` receives a number from the buttons, but a
 * string from the text box.
 */
export const InputNumeric = memoField((props: FieldProps) => {
  const {refs, value, item, label, rule, inputProp, onChangeText} = props;
  const styles = useStyles(fieldStyles);
  const {color} = useTheme();
  // The field's `rule` takes precedence over `inputProp`. A step of 0 counts as unset and falls
  // through to the next choice.
  const step = rule?.numPlus || inputProp?.numPlus || DEFAULT_STEP;
  // `change` is signed, so one builder serves both buttons: a step of 100 gives -100 and 100. The
  // sign also picks the Thai word for "decrease" or "increase" in the accessible name.
  const button = (sign: '-' | '+', change: number) => (
    <ButtonMain
      title={sign}
      aria-label={`${change < 0 ? 'ลด' : 'เพิ่ม'} ${label ?? ''}`}
      width="20%"
      textStyle={styles.stepSign}
      onPress={() => onChangeText?.(refs, addStep(value, change), item)}
    />
  );
  // An empty answer is displayed as 0 but isn't reported as 0. The box has no width of its own and
  // fills the space that the two 20% buttons leave.
  return (
    <View style={[styles.containerInputLabel, props.containerInputStyle]}>
      <Caption label={label} isRequired={isRequired(props)} style={[styles.label, props.labelStyle]} />
      <View style={styles.amount}>
        {button('-', -step)}
        <ValueInput
          aria-label={label}
          value={value || '0'}
          format="money"
          isGrouped
          editable={rule?.editable ?? true}
          placeholderTextColor={color.place}
          keyboardType="number-pad"
          returnKeyType="done"
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={(text) => onChangeText?.(refs, text, item)}
          focusStyle={styles.focused}
          style={[styles.styleInput, styles.fontInput, {flex: 1, width: 0, textAlign: 'center'}, props.inputStyle]}
        />
        {button('+', step)}
      </View>
    </View>
  );
});
