import type {StyleProp, TextStyle} from 'react-native';
import {returnStatus, returnStatusCom} from '@/core/lib/jobs/status';
import {Text} from '@/platform/Text';

interface TextStatusProps {
  status?: string | number;
  style?: StyleProp<TextStyle>;
}

/** The label of a status, for example of a job or an endorsement, in the colour of that status. */
export function TextStatus({status, style}: TextStatusProps) {
  const {label, color} = returnStatus(status);
  return <Text style={[style, {color}]}>{label}</Text>;
}

/** The label of a commission status, in the colour of that status. */
export function TextStatusCom({status, style}: TextStatusProps) {
  const {label, color} = returnStatusCom(status);
  return <Text style={[style, {color}]}>{label}</Text>;
}
