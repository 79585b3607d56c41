/*
 * Renders two pill-shaped switch buttons that differ in gradient, icon and maximum width. Neither
 * knows which view is showing: the parent changes the view on `onPress` and passes a matching
 * `title`.
 */
import {StyleSheet} from 'react-native';
import {type OnPress, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {fontType, size} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Glyph} from '@/platform/Glyph';
import {Gradient} from '@/platform/Gradient';

interface SwitchProps {
  /**
   * Has no default, so the pill shows just its icon without it.
   */
  title?: string;
  onPress?: OnPress;
}

/** A button for switching the sales ranking between the user's own rank and that of their team. */
export const ButtonRank = ({title, onPress}: SwitchProps) => (
  <Touchable onPress={onPress}>
    <Gradient colors={['#F1535D', '#F1535D']} style={styles.pill}>
      <Glyph set="AntDesign" name="sync" size={normalize(18)} color="#fff" />
      <FitText style={styles.label}>{title}</FitText>
    </Gradient>
  </Touchable>
);

/** A button for switching the renewal report between counts and percentages. */
export const ButtonChangeExp = ({title, onPress}: SwitchProps) => (
  <Touchable onPress={onPress} style={styles.narrow}>
    <Gradient colors={['#7EC2FB', '#5B9FD8']} style={styles.pill}>
      <Glyph set="Ionicons" name="refresh" size={normalize(16)} color="#fff" />
      <FitText style={styles.label}>{title}</FitText>
    </Gradient>
  </Touchable>
);

/**
 * `pill` sets a minimum height rather than a fixed one, so it can grow with its content.
 * `flexShrink` lets a long label give way inside the pill instead of pushing past its edge, which
 * matters most under the 165 limit of `narrow`.
 */
const styles = StyleSheet.create({
  narrow: {maxWidth: normalize(165)},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: normalize(6),
    minHeight: normalize(32),
    paddingHorizontal: normalize(14),
    borderRadius: normalize(20),
  },
  label: {flexShrink: 1, fontFamily: fontType.bold, fontSize: size.s18, color: '#fff'},
});
