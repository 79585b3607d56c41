import {StyleSheet} from 'react-native';
import {LabelRowCoupon} from '@/components/inputs/LabelRowCoupon';
import {CardForm} from '@/components/layout';
import type {PaymentRecord} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {FormFields} from '@/forms/fields/FormFields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import type {OfferRow} from '@/forms/payment/paymentRows';
import {Text} from '@/platform/Text';
import {reducedDiscountNote} from './changePayment';
import {PaymentSummary} from './PaymentSummary';
import type {PaymentSettings, PaymentUser} from './paymentSettings';

interface OfferButtonProps {
  offer: OfferRow;
  values: PaymentRecord;
  onOffer: (ref: OfferRow['ref']) => void;
}

/** The row for a coupon or gift: shows the selected one, or invites the user to choose one. */
function OfferButton({offer, values, onOffer}: OfferButtonProps) {
  const chosen = values[offer.ref];
  const invitation = offer.ref === 'select_coupon' ? 'เลือกคูปอง' : 'เลือกของแถม';
  const valueStyle = chosen ? {...offer.valueStyle} : {color: color.gray};
  return (
    <LabelRowCoupon
      item={{label: offer.label, value: chosen || invitation, valueStyle}}
      rowStyle={styles.offer}
      onPress={() => onOffer(offer.ref)}
    />
  );
}

interface SummaryCardProps extends Pick<OfferButtonProps, 'onOffer'> {
  settings: PaymentSettings;
  user: PaymentUser;
  screen: FormScreen<PaymentRecord>;
  /** Whether the server limits the user's discount, see `calculateDiscountLimit`. Only true for tele-sales staff. */
  hasTeleLimit: boolean;
}

/**
 * The payment summary. Before the payment, it can also contain the row for a coupon or gift, and the field for a
 * discount.
 */
export function SummaryCard({settings, user, screen, hasTeleLimit, onOffer}: SummaryCardProps) {
  const {values} = screen;
  const isUnpaid = !values.isPay;
  const offer = isUnpaid ? settings.offerRow(values, user) : undefined;
  const discountFields = (isUnpaid && settings.discountFields?.(values)) || [];
  const reducedDiscount = discountFields.length ? reducedDiscountNote(values, hasTeleLimit) : undefined;
  const discountRefusal = isUnpaid ? settings.discountRefusal?.(values) : undefined;
  return (
    <CardForm index={1}>
      <PaymentSummary blocks={settings.summaryBlocks(values, user)} values={values} />
      {reducedDiscount && <Text style={[styles.text, styles.reduced]}>{reducedDiscount}</Text>}
      {offer && <OfferButton offer={offer} values={values} onOffer={onOffer} />}
      <FormFields form={discountFields} screen={screen} />
      {discountRefusal && <Text style={[styles.text, styles.offer]}>{discountRefusal}</Text>}
    </CardForm>
  );
}

const styles = StyleSheet.create({
  offer: {marginTop: normalize(16)},
  reduced: {marginTop: normalize(8)},
  text: {...fontStyle.Regular18, color: color.gray_input, textAlign: 'center'},
});
