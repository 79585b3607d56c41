import {Image, type ImageStyle, type StyleProp} from 'react-native';
import {icon} from '@/core/theme/icons';
import {ImageWithFallback} from './ImageWithFallback';

interface PortraitProps {
  /** URL of the image. If it is missing or broken, an icon is shown. */
  uri?: string | null;
  /** Width and height. */
  side: number;
  style?: StyleProp<ImageStyle>;
}

/** The image of a person, cropped to a circle. */
export function Portrait({uri, side, style}: PortraitProps) {
  const look = [{width: side, height: side, borderRadius: side / 2, backgroundColor: '#fff'}, style];
  return (
    <ImageWithFallback uri={uri} resizeMode="cover" style={look}>
      <Image source={icon.profile} style={look} />
    </ImageWithFallback>
  );
}
