import {View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {Row} from '@/components/layout';
import {memoField} from '@/kit/base/memoField';
import {addStep, DEFAULT_STEP} from '@/kit/base/steps';
import {ValueInput} from '@/kit/base/ValueInput';
import {Caption} from './Caption';
import {answerKey, type FieldProps, isEditable} from './fieldProps';
import {inputStyles} from './inputStyles';

interface InputNumericProps extends FieldProps {
  /** Called with a number when the user presses a button, and with a string when the user types. */
  onChangeText?(ref: string, value: number | string): void;
  onBlur?(): void;
}

/** A field for an amount, between two buttons that change the amount by a step. */
export const InputNumeric = memoField(({item, value, containerStyle, onChangeText, onBlur}: InputNumericProps) => {
  const {label, labelStyle, isRequire, inputProp: {styleType, numPlus, ...inputProp} = {}} = item;
  const step = numPlus || DEFAULT_STEP;
  const button = (sign: '-' | '+', change: number) => (
    <ButtonMain
      title={sign}
      aria-label={`${change < 0 ? 'ลด' : 'เพิ่ม'} ${label ?? ''}`}
      width="20%"
      touchStyle={inputStyles.stepTouch}
      textStyle={inputStyles.stepSign}
      onPress={() => onChangeText?.(answerKey(item), addStep(value, change))}
    />
  );
  return (
    <View style={[inputStyles.field, containerStyle]}>
      <Caption label={label} isRequire={isRequire} style={labelStyle} />
      <Row style={{gap: 8}}>
        {button('-', -step)}
        <ValueInput
          aria-label={label}
          {...inputProp}
          value={value || ''}
          format="money"
          isGrouped
          keyboardType="number-pad"
          returnKeyType="done"
          autoCapitalize="none"
          autoCorrect={false}
          onChangeText={(text) => onChangeText?.(answerKey(item), text)}
          onBlur={onBlur}
          focusStyle={inputStyles.focused}
          style={[
            inputStyles.value,
            inputStyles.box,
            inputStyles.amount,
            !isEditable(item) && inputStyles.readOnly,
            item.inputStyle,
          ]}
        />
        {button('+', step)}
      </Row>
    </View>
  );
});
