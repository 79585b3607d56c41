/*
 * Puts scrollable content into a titled sheet. The sheet props are spread after the default
 * height, so a caller can replace it.
 */
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {normalize} from '@/core/scaling';
import {FadingScroll} from '@/kit/base/FadingScroll';
import {normalizeUp} from '@/kit/base/normalizeUp';
import {TitledSheet, type TitledSheetProps} from './TitledSheet';

interface InfoSheetProps extends TitledSheetProps {
  /**
   * Applied after the default gap and padding, so it overrides them where both set the same
   * property.
   */
  contentStyle?: StyleProp<ViewStyle>;
}

/** A bottom sheet with a title and scrollable content. */
export const InfoSheet = ({contentStyle, children, ...props}: InfoSheetProps) => (
  <TitledSheet height={normalizeUp(450)} {...props}>
    <FadingScroll contentContainerStyle={[styles.content, contentStyle]}>{children}</FadingScroll>
  </TitledSheet>
);

const styles = StyleSheet.create({
  content: {gap: normalize(8), paddingTop: normalize(12), paddingBottom: normalize(24)},
});
