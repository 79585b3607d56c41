import {StyleSheet} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {CardForm} from '@/components/layout';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';

/** Prevents line breaks at the hyphens of a date. */
const onOneLine = (date: string) => date.replaceAll('-', '\u2060-\u2060');

interface ConfirmChoicesProps {
  values: PaymentRecord;
  /** Thai name of the choice that is still missing. */
  missing?: string;
  /** Thai name of `date_warranty`: the contract date for life insurance, otherwise the first day of cover. */
  dayLabel?: string;
  onConfirm: () => void;
  showMissing: () => void;
}

/**
 * The button that opens the payment. The text above it asks the user to check the first day of cover, or says what is
 * missing.
 */
export const ConfirmChoices = ({
  values,
  missing,
  dayLabel = 'วันคุ้มครอง',
  onConfirm,
  showMissing,
}: ConfirmChoicesProps) => (
  <CardForm index={1}>
    {missing ? (
      <Text style={styles.missing}>{` กรุณาเลือก${missing}เพื่อทำรายการต่อ`}</Text>
    ) : (
      <Text style={styles.text}>
        {`โปรดตรวจสอบความถูกต้อง${dayLabel} `}
        <Text style={styles.day}>{onOneLine(convertStrToFormat(values.date_warranty, 'date_war'))}</Text>
        {'\nก่อนกดทำรายการ'}
      </Text>
    )}
    <NextButton
      title="ทำรายการต่อ"
      isComplete={!missing}
      onNext={onConfirm}
      showMissing={() => {
        showMissing();
        openFlashMessage({type: 'warn', header: `กรุณาเลือก${missing}`});
      }}
    />
  </CardForm>
);

const styles = StyleSheet.create({
  text: {...fontStyle.Regular18, color: color.gray_input, textAlign: 'center'},
  day: {...fontStyle.Bold18, color: color.black},
  missing: {...fontStyle.Medium18, color: color.red_main, textAlign: 'center'},
});
