import type {ReactNode} from 'react';
import {type DimensionValue, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle} from 'react-native';
import {LineComponent} from '@/components/display/LineComponent';
import {headTextStyle} from '@/components/display/textStyles';
import {Row} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {Text} from '@/platform/Text';

export interface HeadTypeProps {
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  viewStyle?: StyleProp<ViewStyle>;
}

export interface HeadLineProps extends HeadTypeProps {
  lineWidth?: DimensionValue;
  /** Makes the underline as wide as the title. */
  followText?: boolean;
  /** Rendered at the right end of the title row. Ignored with `followText`. */
  right?: ReactNode;
}

const Title = ({title, titleStyle}: HeadTypeProps) => (
  <Text role="heading" style={[headTextStyle, styles.title, titleStyle]}>
    {title}
  </Text>
);

/** A title without an underline. */
export const HeadType = ({viewStyle, ...props}: HeadTypeProps) => (
  <View style={viewStyle}>
    <Title {...props} />
  </View>
);

/** A title with an underline. */
export function HeadLine({viewStyle, lineWidth = '15%', followText = false, right, ...props}: HeadLineProps) {
  if (followText)
    return (
      <View style={viewStyle}>
        <View style={styles.fitting}>
          <Title {...props} />
          <LineComponent width="auto" lineStyle={styles.line} />
        </View>
      </View>
    );
  return (
    <View style={viewStyle}>
      <Row justifyContent="space-between">
        <Title {...props} />
        {right}
      </Row>
      <LineComponent width={lineWidth} lineStyle={styles.line} />
    </View>
  );
}

const styles = StyleSheet.create({
  title: {flexShrink: 1},
  fitting: {alignSelf: 'flex-start'},
  line: {marginTop: normalize(3)},
});
