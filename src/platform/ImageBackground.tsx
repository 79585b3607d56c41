import {type ImageBackgroundProps, ImageBackground as PlatformBackground, StyleSheet} from 'react-native';

/** A picture behind other parts, as large as they are. In a browser it would have its own size by itself. */
export const ImageBackground = ({imageStyle, ...props}: ImageBackgroundProps) => (
  <PlatformBackground {...props} imageStyle={[styles.picture, imageStyle]} />
);

const styles = StyleSheet.create({picture: {width: '100%', height: '100%'}});
