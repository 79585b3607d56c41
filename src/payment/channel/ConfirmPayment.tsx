import {StyleSheet} from 'react-native';
import {type DisabledReason, FormButton} from '@/components/buttons/NextButton';
import {ContentPinkLight} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {CONTRACT_DAY} from '@/forms/payment/payment';
import {Text} from '@/platform/Text';

export const missingDayMessage = (flow?: string) => `กรุณาเลือก${flow === 'LIFE' ? CONTRACT_DAY : 'วันเริ่มคุ้มครอง'}`;

interface ConfirmPaymentProps {
  title: string;
  flow?: string;
  /** The first day of cover. Without it, the button is disabled. */
  date_warranty?: string;
  disabledReason: DisabledReason;
  onPress: () => void;
}

/** The button that completes a payment, with a notice above it if the first day of cover is missing. */
export function ConfirmPayment({title, flow, date_warranty, disabledReason, onPress}: ConfirmPaymentProps) {
  const missingMessage = missingDayMessage(flow);
  return (
    <>
      {!date_warranty && (
        <ContentPinkLight style={styles.notice}>
          <Text style={styles.text}>{missingMessage}</Text>
        </ContentPinkLight>
      )}
      <FormButton
        title={title}
        disabledReason={date_warranty ? disabledReason : missingMessage}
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
