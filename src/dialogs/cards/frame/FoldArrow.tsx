import {Animated} from 'react-native';
import {Glyph} from '@/platform/Glyph';
import type {Fold} from './useFold';

interface FoldArrowProps {
  fold: Fold;
  name: 'chevron-right' | 'chevron-thin-right';
  size: number;
  color: string;
}

/** An arrow that points right while the card is collapsed, and down while it is expanded. */
export function FoldArrow({fold: {progress}, ...glyph}: FoldArrowProps) {
  const rotate = progress.interpolate({inputRange: [0, 1], outputRange: ['0deg', '90deg']});
  return (
    <Animated.View style={{transform: [{rotate}]}}>
      <Glyph set="Entypo" {...glyph} />
    </Animated.View>
  );
}
