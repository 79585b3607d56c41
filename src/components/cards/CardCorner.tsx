/*
 * Provides the surfaces that hold a screen's content: a sheet with rounded upper corners, its
 * white variant, and a wavy one. The sheets apply the caller's style last, so it can override any
 * default. The wave image is rendered before the children and so lies behind them.
 */
import {Image, StyleSheet, View, type ViewProps} from 'react-native';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {imageFill} from '@/platform/imageFill';

/** The container of a screen's content, with rounded upper corners. */
export const CardCorner = ({style, ...props}: ViewProps) => <View {...props} style={[styles.sheet, style]} />;

/**
 * White replaces the sheet's colour, but a background in `style` still wins.
 */
export const CardCornerWhite = ({style, ...props}: ViewProps) => (
  <CardCorner {...props} style={[{backgroundColor: '#fff'}, style]} />
);

/** The container of a product menu's content, with a wavy upper edge. */
export const CardBgWave = ({children}: Pick<ViewProps, 'children'>) => (
  <>
    <View style={styles.strip} />
    <View style={styles.content}>
      <Image source={require('@/resource/images/wave_bg.png')} style={imageFill} resizeMode="stretch" />
      {children}
    </View>
  </>
);

/**
 * The wavy content moves up 35 over the strip of 40, which leaves 5 of the strip uncovered above
 * the image.
 */
const styles = StyleSheet.create({
  sheet: {
    flex: 1,
    marginTop: normalize(15),
    borderTopLeftRadius: normalize(25),
    borderTopRightRadius: normalize(25),
    backgroundColor: color.bg,
    boxShadow: '0 -3px 8px rgba(0, 0, 0, 0.2)',
  },
  strip: {height: normalize(40), backgroundColor: '#E42F3A'},
  content: {marginTop: normalize(-35)},
});
