import {type ReactNode, useState} from 'react';
import {ImageComponent} from '@/components/display/ImageComponent';

interface RewardPictureProps {
  uri?: string;
  size: number;
  /** Stands in for a picture that is missing or doesn't load. */
  children: ReactNode;
}

export function RewardPicture({uri, size, children}: RewardPictureProps) {
  const [broken, setBroken] = useState<string>();
  if (!uri || uri === broken) return children;
  return <ImageComponent source={{uri}} onError={() => setBroken(uri)} style={{width: size, height: size}} />;
}
