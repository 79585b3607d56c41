import {View} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {Row} from '@/components/layout';
import {memoField} from '@/kit/base/memoField';
import {STEP, stepped} from '@/kit/base/steps';
import {ValueInput} from '@/kit/base/ValueInput';
import {Caption} from './Caption';
import {type FieldProps, isEditable, refOf} from './fieldProps';
import {look} from './look';

interface InputNumericProps extends FieldProps {
  onBlur?(): void;
}

/** An amount between two buttons that change it by a step. A step reports a number, typing the text as it stands. */
export const InputNumeric = memoField(({item, value, containerStyle, onChangeText, onBlur}: InputNumericProps) => {
  const {label, labelStyle, isRequire, inputProp: {styleType, numPlus, ...inputProp} = {}} = item;
  const step = numPlus || STEP;
  const button = (sign: '-' | '+', change: number) => (
    <ButtonMain
      title={sign}
      aria-label={`${change < 0 ? 'ลด' : 'เพิ่ม'} ${label ?? ''}`}
      width="20%"
      touchStyle={look.stepTouch}
      textStyle={look.stepSign}
      onPress={() => onChangeText?.(refOf(item), stepped(value, change))}
    />
  );
  return (
    <View style={[look.field, containerStyle]}>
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
          onChangeText={(text) => onChangeText?.(refOf(item), text)}
          onBlur={onBlur}
          focusStyle={look.focused}
          style={[look.value, look.box, look.amount, !isEditable(item) && look.readOnly, item.inputStyle]}
        />
        {button('+', step)}
      </Row>
    </View>
  );
});
