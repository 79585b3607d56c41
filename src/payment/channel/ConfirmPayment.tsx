import {StyleSheet} from 'react-native';
import {type DisabledReason, FormButton} from '@/components/buttons/NextButton';
import {ContentPinkLight} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {CONTRACT_DAY} from '@/forms/payment/payment';
import {Text} from '@/platform/Text';

interface ConfirmPaymentProps {
  title: string;
  flow?: string;
  /** Without a start of the cover nothing goes on. */
  date_warranty?: string;
  whyNot: DisabledReason;
  onPress: () => void;
}

/** The button that ends a payment, and what it still needs besides. */
export function ConfirmPayment({title, flow, date_warranty, whyNot, onPress}: ConfirmPaymentProps) {
  const noDay = `กรุณาเลือก${flow === 'LIFE' ? CONTRACT_DAY : 'วันเริ่มคุ้มครอง'}`;
  return (
    <>
      {!date_warranty && (
        <ContentPinkLight style={styles.notice}>
          <Text style={styles.text}>{noDay}</Text>
        </ContentPinkLight>
      )}
      <FormButton
        title={title}
        disabledReason={date_warranty ? whyNot : noDay}
        onNext={onPress}
        style={styles.button}
      />
    </>
  );
}

const styles = StyleSheet.create({
  notice: {marginTop: normalize(12)},
  text: {fontFamily: fontType.medium, fontSize: size.label, color: color.red_main, textAlign: 'center'},
  button: {marginTop: normalize(8)},
});
