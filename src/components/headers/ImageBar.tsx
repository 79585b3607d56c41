import {Image, type ImageProps, StyleSheet, View, type ViewProps} from 'react-native';
import {color} from '@/core/theme/color';
import {imageFill} from '@/platform/imageFill';

interface ImageBarProps extends ViewProps {
  picture?: ImageProps['source'];
  resizeMode?: ImageProps['resizeMode'];
}

/** A header or tab bar with a background image. */
export const ImageBar = ({
  picture = require('@/resource/images/img_navbar.png'),
  resizeMode = 'cover',
  style,
  children,
  ...props
}: ImageBarProps) => (
  <View {...props} style={[styles.bar, style]}>
    <Image source={picture} resizeMode={resizeMode} style={imageFill} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  /** The red background keeps the white text readable until the image has loaded. */
  bar: {backgroundColor: color.bg_red, overflow: 'hidden'},
});
