/*
 * Shows the remarks of a plan and the checkbox that accepts them. `form_remark_covid` determines
 * which remarks exist and their order, while the texts come from the plan itself. The checkbox
 * state is owned by the caller, which gets changes through `onChangeText`.
 */
import {StyleSheet} from 'react-native';
import {CheckboxCovid} from '@/components/inputs/CheckboxCovid';
import {CardForm} from '@/components/layout';
import {form_remark_covid} from '@/constants/nonmotor/covidRemarks';
import type {CovidPlan} from '@/core/records/covid';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {FitText} from '@/platform/FitText';
import {Text} from '@/platform/Text';

interface CardRemarkCovidProps {
  /**
   * A remark that is missing or empty in the plan is skipped. Without a plan, the title and the
   * checkbox are all that remains.
   */
  items?: Partial<CovidPlan>;
  isCheck?: boolean;
  onChangeText?: (ref: string, value: boolean) => void;
}

/**
 * The caller stores the value under the reported `ref`, so this has to match the name of the
 * `isCheck` answer. That answer decides whether the application form appears.
 */
const consent = {ref: 'isCheck', label: 'ข้าพเจ้าได้อ่านและยอมรับเงื่อนไข'};

/** The terms of a plan, with a checkbox to accept them. */
export const CardRemarkCovid = ({items = {}, isCheck = false, onChangeText}: CardRemarkCovidProps) => (
  <CardForm>
    <FitText style={styles.title}>กรุณาอ่านรายละเอียดเงื่อนไขความคุ้มครองให้ครบถ้วน</FitText>
    {form_remark_covid
      .filter(({ref}) => items[ref])
      .map(({ref}) => (
        <Text key={ref} style={styles.remark}>
          {items[ref]}
        </Text>
      ))}
    <CheckboxCovid item={consent} value={isCheck} onChangeText={onChangeText} />
  </CardForm>
);

const styles = StyleSheet.create({
  title: {
    marginBottom: normalize(8),
    fontFamily: fontType.bold,
    fontSize: size.s18,
    color: color.red_main,
    textAlign: 'center',
  },
  remark: {marginBottom: normalize(4), fontSize: size.s16, color: color.gray},
});
