import type {StyleProp, ViewStyle} from 'react-native';

export interface AnimationPlayerProps {
  /** Loads the animation file. Pass a property of `animation` in `core/theme/animations.ts`. */
  source: () => Promise<{default: object}>;
  loop?: boolean;
  autoPlay?: boolean;
  /** Playback speed: 2 is twice as fast. */
  speed?: number;
  style?: StyleProp<ViewStyle>;
  /** Called when an animation without `loop` has finished. */
  onFinish?: () => void;
}
