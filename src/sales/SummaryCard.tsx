import type {ReactNode} from 'react';
import {Image, StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {image} from '@/core/theme/images';
import {Gradient} from '@/platform/Gradient';

interface SummaryCardProps {
  colors?: readonly string[];
  /** Whether to show the broker's logo as a watermark behind the content. */
  showsLogo?: boolean;
  children: ReactNode;
}

/** A coloured card with totals, rendered above a list. */
export const SummaryCard = ({colors = color.card_sale, showsLogo = false, children}: SummaryCardProps) => (
  <Gradient colors={colors} to="top right" style={styles.card}>
    {showsLogo && <Image source={image.logo_kuv_full} resizeMode="contain" style={styles.mark} />}
    <View style={styles.content}>{children}</View>
  </Gradient>
);

const styles = StyleSheet.create({
  card: {
    borderRadius: normalize(10),
    boxShadow: '0 3px 8px rgba(0, 0, 0, 0.18)',
  },
  mark: {position: 'absolute', right: normalize(12), top: '20%', width: '45%', height: '60%', opacity: 0.15},
  content: {padding: normalize(14)},
});
