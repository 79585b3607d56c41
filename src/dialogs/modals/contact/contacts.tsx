import {Image, StyleSheet} from 'react-native';
import {Touchable} from '@/components/layout';
import {BORDER_RADIUS} from '@/constants/borderRadius';
import {phoneText} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {openLink} from '@/platform/openLink';
import {Text} from '@/platform/Text';

interface ContactButtonProps {
  text: string;
  /** The URL that the button opens. Without it, the button is disabled. */
  url?: string;
}

const ContactButton = ({text, url, iconName}: ContactButtonProps & {iconName: 'call_g' | 'line'}) => (
  <Touchable
    role="link"
    aria-label={`${iconName === 'line' ? 'LINE' : 'โทร'} ${text}`.trim()}
    disabled={!url}
    onPress={() => openLink(url)}
    style={styles.button}
  >
    <Image source={icon[iconName]} style={styles.picture} resizeMode="contain" />
    <Text style={styles.text}>{text}</Text>
  </Touchable>
);

interface PhoneContactProps {
  tel?: string;
  /** Text of the button. Defaults to the phone number. */
  text?: string;
}

/** A button that calls a phone number. */
export const PhoneContact = ({tel = '', text = phoneText(tel)}: PhoneContactProps) => (
  <ContactButton iconName="call_g" text={text} url={tel && `tel:${tel}`} />
);

/** A button that opens a LINE account. */
export const LineContact = (props: ContactButtonProps) => <ContactButton iconName="line" {...props} />;

const styles = StyleSheet.create({
  button: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: normalize(8),
    minHeight: normalize(44),
    paddingHorizontal: normalize(10),
    borderRadius: BORDER_RADIUS,
    backgroundColor: color.bg,
  },
  picture: {width: normalize(26), height: normalize(26)},
  text: {...fontStyle.Medium16, flexShrink: 1, color: color.gray_input},
});
