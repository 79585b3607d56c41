import type {TextProps} from 'react-native';
import {Text} from './Text';

/** A text that shrinks, by itself to no less than half its size, until it fits into its lines. */
export const FitText = ({numberOfLines = 1, ...props}: TextProps) => (
  <Text numberOfLines={numberOfLines} adjustsFontSizeToFit minimumFontScale={0.5} {...props} />
);
