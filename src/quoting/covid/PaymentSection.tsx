import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {FormButton} from '@/components/buttons/NextButton';
import {CardPaid} from '@/components/cards/CardPaid';
import {PaySelect} from '@/components/cards/PaySelect';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm, Row} from '@/components/layout';
import {BROKER} from '@/constants/payment/broker';
import {findMissingByKeys} from '@/core/forms/missing';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {CardThaiQR} from '@/dialogs/cards/payment/CardThaiQR';
import {FormFields} from '@/forms/fields/FormFields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {ContentPaymentCovid} from './ContentPaymentCovid';
import type {CovidAnswers} from './covidAnswers';
import {isNewPolicy, type PlanWithCommission} from './covidForm';
import {covidAttachmentTiles, getData_to_QR} from './covidPayment';

/** A notice that a saved sale has been paid. */
export const PaidBanner = () => (
  <CardForm>
    <Row justifyContent="flex-start" style={styles.banner}>
      <Glyph set="Ionicons" name="checkmark-circle" size={normalize(36)} color={color.green} />
      <View style={styles.texts}>
        <Text style={styles.paid}>ชำระเงินเรียบร้อยแล้ว</Text>
        <Text style={styles.hint}>ตรวจสอบข้อมูลของท่านก่อนกดทำรายการ</Text>
      </View>
    </Row>
  </CardForm>
);

/**
 * A card for selecting how the customer pays: by Thai QR code, or by transfer to one of the broker's accounts. Once the
 * customer has paid, it shows a confirmation instead.
 */
function PaymentCard({screen, figures}: Pick<PaymentSectionProps, 'screen' | 'figures'>) {
  const {pay_type, isPay, quo_num, tel, telplan, name, lastname} = screen.values;
  if (isPay)
    return (
      <CardForm>
        <CardPaid />
      </CardForm>
    );
  return (
    <CardForm>
      <PaySelect type={pay_type} onChange={(method) => screen.set({pay_type: method})} />
      <View style={styles.method}>
        {pay_type === 'QRCode' ? (
          <CardThaiQR
            title={BROKER}
            state={{quo_num, tel, telplan, name, lastname, package: figures.package}}
            data={getData_to_QR}
            amount={figures.beanet_price}
          />
        ) : (
          <>
            <HeadLine title="ชำระเงิน (โอนเงิน)" />
            <ContentPaymentCovid />
          </>
        )}
      </View>
    </CardForm>
  );
}

interface PaymentSectionProps {
  screen: FormScreen<CovidAnswers>;
  figures: PlanWithCommission;
  canOrder: boolean;
  /** Called when the user taps the disabled order button, to check whether the Thai QR payment has arrived. */
  onCheckPayment: () => void;
  onOrder: () => void;
}

/** The payment of a saved application, and the images to attach to the order. A transferred policy needs no payment. */
export function PaymentSection({screen, figures, canOrder, onCheckPayment, onOrder}: PaymentSectionProps) {
  const {values: answers} = screen;
  const {pay_type, typeworkcovid, isPay} = answers;
  const tiles = useMemo(() => covidAttachmentTiles({pay_type, typeworkcovid}), [pay_type, typeworkcovid]);
  const missing = findMissingByKeys(['img_covid_idcard', 'img_covid_bill'], tiles, answers);
  const checkUnpaidQr = pay_type === 'QRCode' && !isPay && onCheckPayment;
  return (
    <>
      {isNewPolicy(answers) && <PaymentCard screen={screen} figures={figures} />}
      <CardForm>
        <HeadLine title="แนบเอกสารที่จำเป็น" />
        <FormFields form={tiles} screen={screen} />
      </CardForm>
      <FormButton
        title="สั่งซื้อกรมธรรม์"
        disabled={!canOrder}
        disabledReason={missing?.why ?? checkUnpaidQr}
        onNext={onOrder}
      />
    </>
  );
}

const styles = StyleSheet.create({
  banner: {gap: normalize(12)},
  texts: {flex: 1},
  paid: {fontFamily: fontType.bold, fontSize: size.s22, color: color.green},
  hint: {fontSize: size.s18, color: color.gray},
  method: {marginTop: normalize(12)},
});
