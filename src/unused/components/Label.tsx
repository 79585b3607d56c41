import type {StyleProp, TextStyle} from 'react-native';
import {labelStyle as shared} from '@/components/display/textStyles';
import {Text} from '@/platform/Text';

interface LabelProps {
  title?: string;
  labelStyle?: StyleProp<TextStyle>;
}

/** A text in the shared label style, whose font size and family can't be changed by `labelStyle`. */
export const Label = ({title, labelStyle}: LabelProps) => <Text style={[labelStyle, shared]}>{title}</Text>;

export const LabelUnderLine = ({title}: LabelProps) => (
  <Label title={title} labelStyle={{textDecorationLine: 'underline'}} />
);
