import type {StyleProp, TextStyle} from 'react-native';
import {labelStyle as shared} from '@/components/display/textStyles';
import {Text} from '@/platform/Text';

interface LabelProps {
  title?: string;
  labelStyle?: StyleProp<TextStyle>;
}

/** A text in the shared label style. Its size and family stay, whatever else the caller's style changes. */
export const Label = ({title, labelStyle}: LabelProps) => <Text style={[labelStyle, shared]}>{title}</Text>;

export const LabelUnderLine = ({title}: LabelProps) => (
  <Label title={title} labelStyle={{textDecorationLine: 'underline'}} />
);
