import {Image, type ImageProps, StyleSheet, View, type ViewProps} from 'react-native';
import {color} from '@/core/theme/color';

interface ImageBarProps extends ViewProps {
  picture?: ImageProps['source'];
  resizeMode?: ImageProps['resizeMode'];
}

/** A bar on a picture, by default that of the standard bars. */
export const ImageBar = ({
  picture = require('@/resource/images/img_navbar.png'),
  resizeMode = 'cover',
  style,
  children,
  ...props
}: ImageBarProps) => (
  <View {...props} style={[styles.bar, style]}>
    <Image source={picture} resizeMode={resizeMode} style={styles.picture} />
    {children}
  </View>
);

const styles = StyleSheet.create({
  /** The red lies under the picture, so that the white texts can be read before it has loaded. */
  bar: {backgroundColor: color.bg_red, overflow: 'hidden'},
  picture: {position: 'absolute', top: 0, left: 0, width: '100%', height: '100%'},
});
