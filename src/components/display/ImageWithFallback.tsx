import {type ReactNode, useState} from 'react';
import type {ImageProps} from 'react-native';
import {ImageComponent} from './ImageComponent';

interface ImageWithFallbackProps extends Pick<ImageProps, 'style' | 'resizeMode'> {
  uri?: string | null;
  /** Rendered if the image is missing or fails to load. */
  children: ReactNode;
}

/** An image with a fallback, for URLs that may be missing or broken. */
export function ImageWithFallback({uri, children, ...picture}: ImageWithFallbackProps) {
  const [broken, setBroken] = useState<string>();
  if (!uri || uri === broken) return children;
  return <ImageComponent source={{uri}} onError={() => setBroken(uri)} {...picture} />;
}
