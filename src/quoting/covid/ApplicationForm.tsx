/*
 * Renders the application step of a COVID sale: cards with form fields, a notice about missing
 * input, a payment summary and the save button. The answers live in the caller's `screen`, which
 * is handed on to the fields, so the component keeps no copy of them. From these answers it
 * derives on each render which fields are shown, which summary rows appear and which card is the
 * first with missing input. The name of that card ties the check to `useScrollToMissing`, whose
 * `showMissing` is passed to the button.
 */
import {type RefObject, useMemo} from 'react';
import {type ScrollViewInstance, StyleSheet} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {SeparatorComponent} from '@/components/display/LineComponent';
import {HeadLine} from '@/components/headers/HeadLine';
import {LabelRows} from '@/components/inputs/LabelRow';
import {CardForm, ContentPinkLight} from '@/components/layout';
import {flattenRows, pickFieldAnswers} from '@/core/forms/fields';
import {fractionToPercentText} from '@/core/lib/text/formats';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import {isCustomer} from '@/core/session/who';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import type {FormField} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {FormFields} from '@/forms/fields/FormFields';
import {editable} from '@/forms/fields/fields';
import {overrideFields} from '@/forms/fields/overrideFields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {
  amount_pay_covid,
  com_covid,
  data_trans_covid,
  form_address_covid,
  form_key_covid,
  form_price_trans,
  form_question,
} from '@/forms/nonmotor/covid';
import {trackPartView} from '@/kit/base/partViews';
import {Text} from '@/platform/Text';
import type {CovidAnswers} from './covidAnswers';
import {COVID, canSave, findIncompleteNumbers, isTransferredPolicy, type PlanWithCommission} from './covidForm';

/**
 * Returns the fields for the insured person, the beneficiary and the cover dates. The start date is only editable for
 * vaccine allergy cover.
 */
function insuredForm(typecovid: string): FormField[] {
  const fields = copyForm(form_key_covid);
  // Any type other than `COVID` gets the override, so a new cover type would also have an editable
  // start date unless it is handled here.
  return typecovid === COVID ? fields : overrideFields(fields, {date_warranty: {inputProp: editable}});
}

interface ApplicationFormProps {
  screen: FormScreen<CovidAnswers>;
  figures: PlanWithCommission;
  /** Share of the commission that is withheld as tax. */
  taxRate: number;
  isComplete: boolean;
  /** Saves the application. `undefined` once it has been saved, which hides the button. */
  onSave?: () => void;
  /** Ref of the page's scroll view. */
  scrollView: RefObject<ScrollViewInstance | null>;
}

/**
 * A transferred policy asks for price fields in addition to the work type. Joining both lists puts
 * them in one card and under one completeness check.
 */
const transferForm = [...data_trans_covid, ...form_price_trans];

/** The application form, including a payment summary. */
export function ApplicationForm({screen, figures, taxRate, isComplete, onSave, scrollView}: ApplicationFormProps) {
  const {values: answers} = screen;
  // The fields depend on nothing but the cover type, so typing in another field doesn't rebuild
  // them.
  const fields = useMemo(() => insuredForm(answers.typecovid), [answers.typecovid]);
  const incompleteNumbers = findIncompleteNumbers(answers);
  const isTransfer = isTransferredPolicy(answers);
  // The first row names the selected plan and the rows after it show the commission, which is left
  // out for transferred policies and for customers. An end of `undefined` makes `slice` keep the
  // whole list. The `tax` row is copied before its label is set, so the shared `com_covid` rows
  // stay unchanged.
  const summary = com_covid
    .slice(0, isTransfer || isCustomer(sessionStore) ? 1 : undefined)
    .map((row) => (row.ref === 'tax' ? {...row, label: `หัก ณ ที่จ่าย ${fractionToPercentText(taxRate)}`} : row));

  // The keys double as card names, and their order decides which incomplete card is found first.
  // Keep it in line with the order on the page.
  const forms = {
    insured: fields,
    address: form_address_covid,
    health: form_question,
    workType: isTransfer ? transferForm : data_trans_covid,
  };
  // Each form is checked against its own answers alone, so the result can name a card. With gaps
  // in both `address` and `health`, the result is `address`. If no form has gaps it is
  // `undefined`, and so is `missing`.
  const incomplete = Object.entries(forms).find(([, form]) => !canSave(pickFieldAnswers(flattenRows(form), answers)));
  const {partViews, showMissing} = useScrollToMissing({missing: incomplete && {card: incomplete[0]}, scrollView});
  // The name passed to `trackPartView` has to be the key in `forms`, because `missing.card` refers
  // to a card by that key.
  const renderCard = (name: keyof typeof forms, title?: string) => (
    <CardForm {...trackPartView(partViews, name)}>
      {title && <HeadLine title={title} />}
      <FormFields form={forms[name]} screen={screen} />
    </CardForm>
  );

  return (
    <>
      {renderCard('insured', 'ข้อมูลแจ้งเปิดกรมธรรม์')}
      {!isComplete && (
        <ContentPinkLight>
          <Text style={styles.notice}>กรุณากรอกข้อมูลที่ * ให้ครบทุกช่อง</Text>
          {incompleteNumbers.phone && <Text style={styles.notice}> - กรอกเบอร์โทร 10 หลัก</Text>}
          {incompleteNumbers.idcard && <Text style={styles.notice}> - กรอกเลขบัตรประชาชน 13 หลัก</Text>}
        </ContentPinkLight>
      )}
      {renderCard('address', 'ที่อยู่ที่สามารถติดต่อได้')}
      {renderCard('health', 'คำถามเรื่องประวัติสุขภาพของผู้เอาประกันภัย')}
      <ContentPinkLight style={styles.summary}>
        <HeadLine title="สรุปรายการชำระเงิน" />
        <LabelRows rows={summary} item={figures} />
        <SeparatorComponent width="100%" />
        <LabelRows rows={amount_pay_covid} item={figures} />
      </ContentPinkLight>
      {!answers.isPay && renderCard('workType')}
      {onSave && <NextButton title="ยืนยันข้อมูล" isComplete={isComplete} onNext={onSave} showMissing={showMissing} />}
    </>
  );
}

const styles = StyleSheet.create({
  notice: {fontFamily: fontType.medium, fontSize: size.s18, color: color.red_main},
  summary: {gap: normalize(4)},
});
