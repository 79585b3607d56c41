import type {StyleProp, TextStyle} from 'react-native';
import {Require} from '@/components/display/Require';
import {Row} from '@/components/layout';
import {Text} from '@/platform/Text';
import {look} from './look';

interface CaptionProps {
  label?: string;
  isRequire?: boolean;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}

/** The line above a field: its caption, and the mark of a required one. */
export const Caption = ({label, isRequire, numberOfLines, style}: CaptionProps) =>
  (label || isRequire) && (
    <Row justifyContent="flex-start" style={look.captionLine}>
      <Text numberOfLines={numberOfLines} style={[look.caption, style]}>
        {label}
        {isRequire && !numberOfLines && <Require />}
      </Text>
      {/* Beside a caption that may be cut off. */}
      {isRequire && !!numberOfLines && <Require />}
    </Row>
  );
