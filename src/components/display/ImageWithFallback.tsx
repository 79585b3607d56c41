import {type ReactNode, useState} from 'react';
import type {ImageProps} from 'react-native';
import {ImageComponent} from './ImageComponent';

interface ImageWithFallbackProps extends Pick<ImageProps, 'style' | 'resizeMode'> {
  uri?: string | null;
  /** Stands in for a picture that is missing or doesn't load. */
  children: ReactNode;
}

/** A picture of which only the server knows whether it is there. */
export function ImageWithFallback({uri, children, ...picture}: ImageWithFallbackProps) {
  const [broken, setBroken] = useState<string>();
  if (!uri || uri === broken) return children;
  return <ImageComponent source={{uri}} onError={() => setBroken(uri)} {...picture} />;
}
