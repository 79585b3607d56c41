import {Image, type ImageProps, StyleSheet, View, type ViewProps} from 'react-native';

type ImageBackgroundProps = ViewProps & Pick<ImageProps, 'source' | 'resizeMode'>;

/** A picture behind other parts, as large as they are. */
export const ImageBackground = ({source, resizeMode, children, ...props}: ImageBackgroundProps) => (
  <View {...props}>
    <Image source={source} resizeMode={resizeMode} style={[StyleSheet.absoluteFill, styles.picture]} />
    {children}
  </View>
);

// By itself it would have its own size.
const styles = StyleSheet.create({picture: {width: '100%', height: '100%'}});
