import {StyleSheet, View} from 'react-native';
import {headTextStyle, headTextStyleSale} from '@/components/display/textStyles';
import {HeadLine, type HeadTypeProps} from '@/components/headers/HeadLine';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/** A title with a number of points at the end. */
export const HeadLinePoint = ({point, titleStyle, ...props}: HeadTypeProps & {point?: number | string}) => (
  <HeadLine
    {...props}
    titleStyle={[headTextStyleSale, styles.plain, titleStyle]}
    lineWidth="100%"
    right={<Text style={headTextStyle}>{point} สิทธิ์ </Text>}
  />
);

interface HeadLineViewDetailProps extends Omit<HeadTypeProps, 'viewStyle'> {
  /** Width of the underline. */
  length?: `${number}%` | number;
  onPress?: () => void;
}

/** A title with a button for viewing the cover. */
export const HeadLineViewDetail = ({length = '50%', onPress, ...props}: HeadLineViewDetailProps) => (
  <Row>
    <HeadLine {...props} lineWidth={length} viewStyle={styles.wide} />
    <View style={styles.narrow}>
      <Touchable onPress={() => onPress?.()} style={styles.detail}>
        <Glyph set="Ionicons" name="document-text-outline" size={normalize(15)} color={color.primary} />
        <Text style={styles.detailText}>ดูความคุ้มครอง</Text>
      </Touchable>
    </View>
  </Row>
);

const styles = StyleSheet.create({
  plain: {color: color.black},
  wide: {width: '70%'},
  narrow: {width: '30%', alignItems: 'flex-end'},
  detail: {flexDirection: 'row', alignItems: 'center', gap: normalize(4)},
  detailText: {fontSize: size.s12, color: color.primary},
});
