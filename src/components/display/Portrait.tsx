import {useState} from 'react';
import {Image, type ImageStyle, type StyleProp} from 'react-native';
import {icon} from '@/core/theme/icons';

interface PortraitProps {
  /** The picture's address; without one an icon stands for the person. */
  uri?: string | null;
  /** Its width and height. */
  side: number;
  style?: StyleProp<ImageStyle>;
}

/** Someone's picture, cut to a circle. */
export function Portrait({uri, side, style}: PortraitProps) {
  const [missing, setMissing] = useState<string>();
  return (
    <Image
      source={uri && uri !== missing ? {uri} : icon.profile}
      resizeMode="cover"
      onError={() => setMissing(uri ?? undefined)}
      style={[{width: side, height: side, borderRadius: side / 2, backgroundColor: '#fff'}, style]}
    />
  );
}
