import {Image, type ImageProps, View, type ViewProps} from 'react-native';
import {imageFill} from './imageFill';

type ImageBackgroundProps = ViewProps & Pick<ImageProps, 'source' | 'resizeMode'>;

/** A view with a background image. */
export const ImageBackground = ({source, resizeMode, children, ...props}: ImageBackgroundProps) => (
  <View {...props}>
    <Image source={source} resizeMode={resizeMode} style={imageFill} />
    {children}
  </View>
);
