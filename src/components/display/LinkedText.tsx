import type {TextProps, TextStyle} from 'react-native';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

interface LinkedTextProps extends Omit<TextProps, 'children'> {
  text: string;
  linkStyle: TextStyle;
}

/** Text in which URLs can be pressed. */
export const LinkedText = ({text, linkStyle, ...props}: LinkedTextProps) => (
  <Text {...props}>
    {text.split(/(https?:\/\/\S+)/).map((part, index) =>
      index % 2 ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the order of the parts never changes
        <Text key={index} role="link" style={linkStyle} onPress={() => openLink(part)}>
          {part}
        </Text>
      ) : (
        part
      ),
    )}
  </Text>
);
