import {Image, StyleSheet} from 'react-native';
import {Row, Touchable} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {icon} from '@/core/theme/icons';
import {Text} from '@/platform/Text';

const ways = [
  {label: 'แนบสลิป', value: 'โอนเงิน', plain: icon.slip, active: icon.slip_active},
  {label: 'สแกนจ่าย', value: 'QRCode', plain: icon.qr, active: icon.qr_active},
];

interface PaySelectProps {
  /** The value of the chosen way. */
  type?: string;
  onChange: (type: string) => void;
}

/** The choice between a bank transfer with its slip and a payment by Thai QR. */
export const PaySelect = ({type, onChange}: PaySelectProps) => (
  <Row role="radiogroup">
    {ways.map(({label, value, plain, active}) => (
      <Touchable
        key={value}
        role="radio"
        aria-checked={type === value}
        onPress={() => onChange(value)}
        style={styles.way}
      >
        <Image source={type === value ? active : plain} style={styles.icon} />
        <Text style={styles.label}>{label}</Text>
      </Touchable>
    ))}
  </Row>
);

const styles = StyleSheet.create({
  way: {flex: 1, alignItems: 'center', gap: normalize(4)},
  icon: {width: normalize(40), height: normalize(40), borderRadius: normalize(20)},
  label: {fontFamily: fontType.medium, fontSize: size.s18, color: color.gray},
});
