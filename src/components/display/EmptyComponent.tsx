/*
 * Shows a centred picture with an optional label below it. The container is a polite live region,
 * so screen readers that support it announce changes without interrupting the current speech.
 */
import {Image, StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {labelStyle} from './textStyles';

interface EmptyComponentProps {
  /**
   * If this is missing or empty, only the picture appears.
   */
  label?: string;
  labelColor?: string;
  /**
   * Given unscaled, since `normalize` is applied during rendering.
   */
  marginTop?: number;
  /** Renders a smaller version, for cards with little space. */
  small?: boolean;
}

/** Placeholder for missing content, such as an image or the rows of an empty list. */
export const EmptyComponent = ({
  label,
  labelColor = color.gray,
  marginTop = 20,
  small = false,
}: EmptyComponentProps) => (
  <View style={[styles.column, {marginTop: normalize(marginTop)}]} accessibilityLiveRegion="polite">
    <Image
      source={require('@/resource/icons/empty.png')}
      style={[styles.icon, small && styles.smallIcon]}
      resizeMode="contain"
    />
    {label ? <Text style={[styles.label, small && styles.smallLabel, {color: labelColor}]}>{label}</Text> : null}
  </View>
);

/**
 * The small variants follow the normal styles in the arrays, so they override only what they set.
 * The label's colour comes last and wins over the one in the shared label style.
 */
const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: normalize(8), paddingHorizontal: normalize(24)},
  icon: {width: normalize(100), height: normalize(100)},
  smallIcon: {width: normalize(36), height: normalize(36)},
  label: {...StyleSheet.flatten(labelStyle), textAlign: 'center'},
  smallLabel: {fontSize: size.s14},
});
