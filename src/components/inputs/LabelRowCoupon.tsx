/*
 * Draws a line with a coupon icon, a caption and a pressable value, all taken from a single
 * `item`. The text of the value also picks the glyph beside it: a chevron if it contains the Thai
 * word for "select", otherwise a cross. Both states call the same `onPress` without arguments, so
 * the caller has to know from its own data whether the press selects or removes.
 */
import {Image, type StyleProp, StyleSheet, type TextStyle, type ViewStyle} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface LabelRowCouponProps {
  /**
   * The glyph reads `color` straight from `valueStyle`, so this has to be a single style object.
   * `labelStyle` is only merged into a style array and may be nested.
   */
  item: {label?: string; value: string; labelStyle?: StyleProp<TextStyle>; valueStyle: TextStyle};
  rowStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/** A row for selecting the coupon or gift of a payment, or for removing the selected one. */
export const LabelRowCoupon = ({item, rowStyle, onPress}: LabelRowCouponProps) => (
  <Row justifyContent="space-between" alignItems="flex-start" style={rowStyle}>
    <Image source={icon.coupon} resizeMode="contain" style={styles.coupon} />
    <Text style={[styles.caption, item.labelStyle]}>{item.label}</Text>
    <Touchable onPress={onPress} style={styles.choice}>
      <Text style={[styles.value, item.valueStyle]}>{item.value}</Text>
      <Glyph
        set="Ionicons"
        name={item.value.includes('เลือก') ? 'chevron-forward' : 'close'}
        size={normalize(24)}
        color={item.valueStyle.color as string}
      />
    </Touchable>
  </Row>
);

const styles = StyleSheet.create({
  coupon: {width: normalize(28), height: normalize(20), marginRight: normalize(8), marginTop: normalize(2)},
  caption: {fontSize: size.label, color: color.gray},
  choice: {flex: 1, flexDirection: 'row', justifyContent: 'flex-end', paddingVertical: 0},
  value: {flexShrink: 1, fontSize: size.label, color: color.black, textAlign: 'right'},
});
