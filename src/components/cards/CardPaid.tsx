import {StyleSheet, View} from 'react-native';
import {normalize} from '@/core/scaling';
import {animation} from '@/core/theme/animations';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {AnimationPlayer} from '@/platform/AnimationPlayer';
import {Text} from '@/platform/Text';

interface CardPaidProps {
  /** The amount, formatted for display. */
  amount?: string;
  /** Description of the instalment plan. */
  str_install?: string;
  /** The number of instalments. 0 or 1 means no instalments. */
  type_pay?: number | string;
}

/** A confirmation that a payment has been received. */
export const CardPaid = ({amount, str_install, type_pay}: CardPaidProps) => (
  <View style={styles.column} accessibilityLiveRegion="polite">
    <AnimationPlayer source={animation.check} style={styles.film} />
    <Text style={[styles.label, styles.headline]}>ชำระเงินเรียบร้อยแล้ว</Text>
    {amount ? <Text style={[styles.label, styles.amount]}>ยอดชำระ {amount} บาท </Text> : null}
    {Number(type_pay) > 1 && str_install ? (
      <Text style={[styles.label, styles.amount]}>รูปแบบการผ่อน {str_install}</Text>
    ) : null}
    <Text style={styles.label}>ขอบคุณที่ใช้บริการ</Text>
  </View>
);

/** An animation that is shown until the payment QR code has been generated. */
export const QRLoading = (_: CardPaidProps) => (
  <AnimationPlayer source={animation.loadingQr} loop style={[styles.film, styles.centred]} />
);

const styles = StyleSheet.create({
  column: {alignItems: 'center'},
  film: {width: normalize(250), height: normalize(250)},
  centred: {alignSelf: 'center'},
  label: {
    marginTop: normalize(5),
    fontFamily: fontType.regular,
    fontSize: size.label,
    color: color.black2,
    textAlign: 'center',
  },
  headline: {fontSize: size.s24},
  amount: {color: color.red_solf},
});
