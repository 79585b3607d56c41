import type {StyleProp, ViewStyle} from 'react-native';

export interface AnimationPlayerProps {
  /** Fetches the animation file: an entry of the theme's animation table. */
  source: () => Promise<{default: object}>;
  loop?: boolean;
  autoPlay?: boolean;
  /** 2 plays twice as fast. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
  /** Called when an animation that does not loop has come to its end. */
  onFinish?: () => void;
}
