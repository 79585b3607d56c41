/*
 * Collects what a quotation needs besides the plans: details of the policyholder, the discount and
 * the instalments. The answers are kept in the `screen` of the caller, and the fields shown are
 * derived from them on each render, so one answer can add or remove others.
 */
import {StyleSheet} from 'react-native';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm} from '@/components/layout';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {size} from '@/core/theme/fonts';
import {FormFields} from '@/forms/fields/FormFields';
import {holderForm} from '@/forms/fields/holder';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {form_campaign, form_ins_discount} from '@/forms/motor/quotation';
import {instalmentFields} from '@/forms/payment/useInstalmentTable';
import type {PartViews} from '@/kit/base/partViews';
import {Text} from '@/platform/Text';
import type {ComparisonAnswers} from './comparisonAnswers';

interface QuotationFormProps {
  screen: FormScreen<ComparisonAnswers>;
  /**
   * Passed to each group of fields, so the caller can scroll to an unanswered one in either card.
   */
  partViews: PartViews;
}

/** The form below the motor plans, which the user fills in before a quotation is issued. */
export function QuotationForm({screen, partViews}: QuotationFormProps) {
  // With officer prices, the discount field is left out. If `show_ins` is "yes" as well, a note
  // warns that paying in instalments may change the member discount.
  const {type_holder, is_government_officer: isOfficer, show_ins} = screen.values;
  return (
    <>
      <CardForm>
        <HeadLine title="กรอกข้อมูลเพิ่มเติม" />
        <FormFields form={holderForm(form_campaign, type_holder)} screen={screen} partViews={partViews} />
      </CardForm>
      <CardForm index={1}>
        <HeadLine title="ใบเสนอราคา" />
        {!isOfficer && <FormFields form={form_ins_discount} screen={screen} partViews={partViews} />}
        <FormFields form={instalmentFields(screen.values)} screen={screen} partViews={partViews} />
        {isOfficer && show_ins === 'yes' && (
          <Text style={styles.note}>{'หมายเหตุ : ส่วนลดสมาชิก กบข. อาจมีการเปลี่ยนแปลง\nหากเลือกการชำระเงินแบบผ่อน'}</Text>
        )}
      </CardForm>
    </>
  );
}

const styles = StyleSheet.create({
  note: {marginTop: normalize(8), fontSize: size.s18, color: color.red_main, textAlign: 'center'},
});
