import type {StyleProp, TextStyle} from 'react-native';
import {returnStatus, returnStatusCom} from '@/core/lib/jobs/status';
import {Text} from '@/platform/Text';

interface TextStatusProps {
  status?: string | number;
  style?: StyleProp<TextStyle>;
}

/** What a job's status code means, in its colour. */
export function TextStatus({status, style}: TextStatusProps) {
  const {label, color} = returnStatus(status);
  return <Text style={[style, {color}]}>{label}</Text>;
}

/** The same for a commission. */
export function TextStatusCom({status, style}: TextStatusProps) {
  const {label, color} = returnStatusCom(status);
  return <Text style={[style, {color}]}>{label}</Text>;
}
