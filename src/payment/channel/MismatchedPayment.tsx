/*
 * Tells the user that money has arrived which doesn't fit the latest selection, and that the
 * payment wasn't recorded. The detected payment supplies the title and the requested amount, while
 * the payment record and `due` supply the selected method and amount for comparison. The quotation
 * number can be selected, because the user has to give it to the staff. `PayCreditCard` returns
 * this notice in place of its form and confirm button.
 */
import {StyleSheet, View} from 'react-native';
import {HeadLineChat_Soon} from '@/components/headers/HeadLineChat';
import {LabelRow} from '@/components/inputs/LabelRow';
import {CardForm} from '@/components/layout';
import {offeredChannels} from '@/core/lib/payment/channels';
import {bahtText} from '@/core/lib/text/formats';
import type {DetectedPayment, MoneyValue, PaymentRecord, SelfPayMethod} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

/**
 * The `Record` type makes a title compulsory for each `SelfPayMethod`. These titles name the
 * method, so they are skipped if `isUnsure` is set.
 */
const titles: Record<SelfPayMethod, string> = {qr: 'ได้รับเงินทาง QR Code แล้ว', card: 'ได้รับเงินทางบัตรเครดิตแล้ว'};

interface MismatchedPaymentProps {
  /**
   * What was detected: `way` picks the title, and the row for `asked` is left out if there is no
   * amount.
   */
  paid: DetectedPayment;
  state: PaymentRecord;
  /** The amount to pay with the selected payment method. */
  due?: MoneyValue;
}

/**
 * A notice that the customer may have paid a different amount, or by a different method, than selected. Asks the user
 * to contact the staff.
 */
export const MismatchedPayment = ({
  paid: {way: method, asked: requestedAmount, isUnsure},
  state: {quo_num, chanel_main},
  due,
}: MismatchedPaymentProps) => {
  // The record stores the channel's own value, so its label is looked up among the offered
  // channels. A channel that isn't offered is shown by its stored value.
  const selectedMethod = offeredChannels.find(({channel}) => channel === chanel_main)?.label ?? chanel_main;
  return (
    <CardForm index={1} viewStyle={styles.card}>
      <View accessibilityLiveRegion="polite" style={styles.column}>
        <Glyph set="Feather" name="alert-circle" size={normalize(56)} color={color.red_main} />
        <Text style={styles.title}>{isUnsure ? 'ได้รับเงินแล้ว' : titles[method]}</Text>
        <Text style={styles.text}>{'ยอดเงินหรือวิธีชำระไม่ตรงกับที่เลือกไว้ล่าสุด\nระบบจึงยังไม่ได้บันทึกการชำระเงิน'}</Text>
      </View>
      <View style={styles.rows}>
        {requestedAmount ? <LabelRow item={{label: 'ยอดที่แจ้งให้ชำระ', value: bahtText(requestedAmount)}} /> : null}
        <LabelRow item={{label: 'เลือกไว้', value: selectedMethod}} />
        <LabelRow item={{label: 'ยอดที่เลือกไว้', value: bahtText(due)}} />
      </View>
      <Text style={styles.text}>
        กรุณาแจ้งเลขที่ใบเสนอราคา{' '}
        <Text selectable style={styles.number}>
          {quo_num}
        </Text>
        {'\nกับเจ้าหน้าที่คูฟ เพื่อตรวจสอบ'}
      </Text>
      <HeadLineChat_Soon shared />
    </CardForm>
  );
};

/**
 * The text styles spread a `fontStyle` first, so that the properties after it take precedence.
 */
const styles = StyleSheet.create({
  card: {gap: normalize(12), paddingVertical: normalize(24)},
  column: {alignItems: 'center', gap: normalize(4)},
  title: {...fontStyle.Bold22, marginTop: normalize(8), color: color.black, textAlign: 'center'},
  text: {...fontStyle.Regular18, color: color.gray_input, textAlign: 'center'},
  rows: {gap: normalize(4), padding: normalize(12), borderRadius: normalize(8), backgroundColor: color.bg},
  number: {...fontStyle.Bold18, color: color.black},
});
