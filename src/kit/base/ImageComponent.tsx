import {Image, type ImageProps} from 'react-native';

type ImageComponentProps = Pick<ImageProps, 'source' | 'style' | 'tintColor' | 'resizeMode' | 'alt' | 'onError'>;

/** A record without a picture often comes with an empty address. */
const hasPicture = (source: ImageProps['source']) =>
  !source || typeof source !== 'object' || !('uri' in source) || Boolean(source.uri);

/** The app's view for pictures, logos and the theme's icons. */
export const ImageComponent = ({source, resizeMode = 'contain', alt, ...props}: ImageComponentProps) => (
  // A browser reads only the second of the labels.
  <Image
    source={hasPicture(source) ? source : undefined}
    resizeMode={resizeMode}
    alt={alt}
    aria-label={alt}
    {...props}
  />
);
