import type {TextProps} from 'react-native';
import {Text} from './Text';

/** Text that shrinks until it fits into its lines, by default to no less than half its size. */
export const FitText = ({numberOfLines = 1, ...props}: TextProps) => (
  <Text numberOfLines={numberOfLines} adjustsFontSizeToFit minimumFontScale={0.5} {...props} />
);
