import {StyleSheet} from 'react-native';
import {FormButton, type WhyNot} from '@/components/buttons/NextButton';
import {ContentPinkLight} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface ConfirmPaymentProps {
  title: string;
  /** Without a start of the cover nothing goes on. */
  date_warranty?: string;
  whyNot: WhyNot;
  onPress: () => void;
}

const NO_DAY = 'กรุณาเลือกวันเริ่มคุ้มครอง';

/** The button that ends a payment, and what it still needs besides. */
export const ConfirmPayment = ({title, date_warranty, whyNot, onPress}: ConfirmPaymentProps) => (
  <>
    {!date_warranty && (
      <ContentPinkLight style={styles.notice}>
        <Text style={styles.text}>{NO_DAY}</Text>
      </ContentPinkLight>
    )}
    <FormButton title={title} whyNot={date_warranty ? whyNot : NO_DAY} onNext={onPress} style={styles.button} />
  </>
);

const styles = StyleSheet.create({
  notice: {marginTop: normalize(12)},
  text: {fontFamily: fontType.medium, fontSize: size.label, color: color.red_main, textAlign: 'center'},
  button: {marginTop: normalize(8)},
});
