import {Image, type ImageProps, StyleSheet, View, type ViewProps} from 'react-native';

type ImageBackgroundProps = ViewProps & Pick<ImageProps, 'source' | 'resizeMode'>;

/** A view with a background image. */
export const ImageBackground = ({source, resizeMode, children, ...props}: ImageBackgroundProps) => (
  <View {...props}>
    <Image source={source} resizeMode={resizeMode} style={[StyleSheet.absoluteFill, styles.picture]} />
    {children}
  </View>
);

// Without a width and height, a bundled image would have its original size.
const styles = StyleSheet.create({picture: {width: '100%', height: '100%'}});
