import {Image, type ImageStyle, type StyleProp} from 'react-native';
import {icon} from '@/core/theme/icons';
import {ImageWithFallback} from './ImageWithFallback';

interface PortraitProps {
  /** The picture's address; without one an icon stands for the person. */
  uri?: string | null;
  /** Its width and height. */
  side: number;
  style?: StyleProp<ImageStyle>;
}

/** Someone's picture, cut to a circle. */
export function Portrait({uri, side, style}: PortraitProps) {
  const look = [{width: side, height: side, borderRadius: side / 2, backgroundColor: '#fff'}, style];
  return (
    <ImageWithFallback uri={uri} resizeMode="cover" style={look}>
      <Image source={icon.profile} style={look} />
    </ImageWithFallback>
  );
}
