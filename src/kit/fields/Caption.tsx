import type {StyleProp, TextStyle} from 'react-native';
import {Text} from '@/platform/Text';
import {useStyles} from '../theme/KuvProvider';
import {fieldStyles} from './styles';

interface CaptionProps {
  label?: string;
  isRequired?: boolean;
  style?: StyleProp<TextStyle>;
}

/** The caption above a field, with an asterisk if the field is required. */
export function Caption({label, isRequired, style}: CaptionProps) {
  const styles = useStyles(fieldStyles);
  if (!label && !isRequired) return null;
  return (
    <Text style={[styles.styleLabel, style]}>
      {label}
      {isRequired && <Text style={styles.require}> *</Text>}
    </Text>
  );
}
