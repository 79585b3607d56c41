import {StyleSheet} from 'react-native';
import {DropdownCustom} from '@/components/inputs/DropdownCustom';
import {Row} from '@/components/layout';
import {convertStrToFormat} from '@/core/lib/text/formats';
import type {PaymentRecord} from '@/core/records/payment';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {FormField} from '@/core/types/form';
import {Text} from '@/platform/Text';
import {isByInstalments} from './finalRequest';
import type {InstallmentPlanChoice} from './instalmentChoice';

interface AmountDueProps {
  state: PaymentRecord;
  plan: InstallmentPlanChoice;
  /** Opens the plans to choose from. */
  onPlan: (field: FormField, data: FormField['data']) => void;
}

/** What is to be paid now: all of it, or the first instalment of a plan. */
export function AmountDue({state, plan, onPlan}: AmountDueProps) {
  const isInstalment = isByInstalments(state);
  return (
    <>
      {isInstalment && <DropdownCustom item={plan.data_plan} value={plan.install_plan} onPress={onPlan} />}
      <Row justifyContent="space-between" style={styles.row}>
        <Text style={styles.caption}>{isInstalment ? 'งวดแรกที่ต้องชำระ' : 'ยอดที่ต้องชำระเงิน'}</Text>
        <Text selectable style={styles.amount}>
          {convertStrToFormat(isInstalment ? plan.first_price : state.amount_pay, 'money') || '-'} บาท
        </Text>
      </Row>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    flexWrap: 'wrap',
    marginTop: normalize(12),
    paddingVertical: normalize(10),
    paddingHorizontal: normalize(12),
    borderRadius: normalize(8),
    backgroundColor: color.bg,
  },
  caption: {fontSize: size.label, color: color.gray},
  amount: {fontFamily: fontType.bold, fontSize: size.s28, color: color.red_main},
});
