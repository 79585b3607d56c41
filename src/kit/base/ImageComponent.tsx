import {Image, type ImageProps} from 'react-native';

type ImageComponentProps = Pick<ImageProps, 'source' | 'style' | 'tintColor' | 'resizeMode' | 'alt' | 'onError'>;

/** Returns `false` if the URL is empty, as in many records without an image. */
const hasPicture = (source: ImageProps['source']) =>
  !source || typeof source !== 'object' || !('uri' in source) || Boolean(source.uri);

/** An image, logo or icon, scaled to fit by default. */
export const ImageComponent = ({source, resizeMode = 'contain', alt, ...props}: ImageComponentProps) => (
  // React Native Web's `Image` ignores `alt`, so the text is also passed as `aria-label`.
  <Image
    source={hasPicture(source) ? source : undefined}
    resizeMode={resizeMode}
    alt={alt}
    aria-label={alt}
    {...props}
  />
);
