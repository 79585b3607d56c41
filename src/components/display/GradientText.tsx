import MaskedView from '@react-native-masked-view/masked-view';
import type {TextProps} from 'react-native';
import {Gradient} from '@/platform/Gradient';
import {Text} from '@/platform/Text';

/** Text filled with a gradient from left to right. */
export const GradientText = ({color, ...props}: TextProps & {color: readonly string[]}) => (
  <MaskedView maskElement={<Text {...props} />}>
    <Gradient colors={color}>
      <Text {...props} style={[props.style, {opacity: 0}]} />
    </Gradient>
  </MaskedView>
);
