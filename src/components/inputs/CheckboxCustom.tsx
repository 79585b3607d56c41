import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {headTextStyle} from '@/components/display/textStyles';
import {Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import type {FormField} from '@/core/types/form';
import {Text} from '@/platform/Text';
import {CheckMark} from './CheckMark';
import {answerKey} from './fieldProps';

export interface CheckboxProps {
  item: FormField;
  value?: unknown;
  onChangeText?(ref: string, value: boolean): void;
}

interface CheckLineProps extends CheckboxProps {
  style?: StyleProp<ViewStyle>;
  disabled?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  /** The box in front of the label. */
  mark: ReactNode;
  children?: ReactNode;
}

/** A checkbox row that can be pressed anywhere. */
export const CheckLine = ({item, value, onChangeText, style, disabled, labelStyle, mark, children}: CheckLineProps) => (
  <Touchable
    role="checkbox"
    aria-checked={!!value}
    aria-label={item.label}
    disabled={disabled}
    onPress={() => onChangeText?.(answerKey(item), !value)}
    style={[styles.line, style]}
  >
    {mark}
    <Text style={[styles.label, labelStyle, item.labelStyle]}>{item.label}</Text>
    {children}
  </Touchable>
);

export const CheckboxCustom = (props: CheckboxProps & {style?: StyleProp<ViewStyle>}) => (
  <CheckLine
    {...props}
    labelStyle={[headTextStyle, styles.heading]}
    mark={
      <CheckMark isChecked={!!props.value} side={22} glyphSize={20} colors={color.btn_main} border={color.red_main} />
    }
  />
);

const styles = StyleSheet.create({
  line: {flexDirection: 'row', alignItems: 'center'},
  label: {flexShrink: 1},
  heading: {flex: 1, marginLeft: normalize(8), fontSize: size.hlabel},
});
