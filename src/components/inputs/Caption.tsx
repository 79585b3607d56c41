import type {StyleProp, TextStyle} from 'react-native';
import {Require} from '@/components/display/Require';
import {Row} from '@/components/layout';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';
import {inputStyles} from './inputStyles';

interface CaptionProps {
  label?: string;
  isRequire?: boolean;
  numberOfLines?: number;
  style?: StyleProp<TextStyle>;
}

/** The label of a field, with an asterisk if the field is required. */
export const Caption = ({label, isRequire, numberOfLines, style}: CaptionProps) =>
  (label || isRequire) && (
    <Row justifyContent="flex-start" style={inputStyles.captionLine}>
      {numberOfLines ? (
        <>
          <FitText numberOfLines={numberOfLines} style={[inputStyles.caption, style]}>
            {label}
          </FitText>
          {isRequire && <Require />}
        </>
      ) : (
        <Text style={[inputStyles.caption, style]}>
          {label}
          {isRequire && <Require />}
        </Text>
      )}
    </Row>
  );
