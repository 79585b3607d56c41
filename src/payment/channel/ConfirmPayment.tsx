import {StyleSheet} from 'react-native';
import {ButtonMain} from '@/components/buttons/ButtonMain';
import {ContentPinkLight} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

interface ConfirmPaymentProps {
  title: string;
  /** Without a start of the cover nothing goes on. */
  date_warranty?: string;
  isReady: boolean;
  onPress: () => void;
}

/** The button that ends a payment, and what it still needs besides. */
export const ConfirmPayment = ({title, date_warranty, isReady, onPress}: ConfirmPaymentProps) => (
  <>
    {!date_warranty && (
      <ContentPinkLight style={styles.notice}>
        <Text style={styles.text}>กรุณาเลือกวันเริ่มคุ้มครอง</Text>
      </ContentPinkLight>
    )}
    <ButtonMain title={title} disabled={!isReady || !date_warranty} onPress={onPress} touchStyle={styles.button} />
  </>
);

const styles = StyleSheet.create({
  notice: {marginTop: normalize(12)},
  text: {fontFamily: fontType.medium, fontSize: size.label, color: color.red_main, textAlign: 'center'},
  button: {marginTop: normalize(8)},
});
