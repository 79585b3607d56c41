/*
 * Renders the cards that apply to the current answers and enables the next step once nothing is
 * missing. `useJobForm` holds the answers and passes a new one to `handleChange`, which rejects it
 * or returns others to store with it. The answers determine the cards, and both determine what is
 * missing. Address copying and beneficiary changes are stored as patches through `set`.
 */
import type {RefObject} from 'react';
import {Keyboard, type ScrollViewInstance, StyleSheet, View} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import type {FormProps} from '@/components/inputs/Form';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {SelectForm} from '@/components/sheets/SelectForm';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {animationSlide} from '@/core/lib/animationSlide';
import {impossibleDateMessage} from '@/core/lib/dates/birthDate';
import {POSTCODE_DIGITS} from '@/core/lib/text/formats';
import type {LifeInformation} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import type {PostalTable} from '@/forms/fields/address';
import type {FieldChange} from '@/forms/fields/useFormScreen';
import {useJobForm} from '@/forms/fields/useJobForm';
import {useScrollToMissing} from '@/forms/fields/useScrollToMissing';
import {findDistrictOrSubdistrictOptions} from './applicationAddress';
import {
  type ApplicationAnswers,
  applicationPatch,
  copyAddressToPayerPatch,
  initialApplicationAnswers,
  type LoadedApplication,
  outdatedAnswersPatch,
} from './applicationAnswers';
import {applicationCards, BENEFICIARY_CARD, missingInApplication} from './applicationCards';
import {beneficiaryPatch, findBeneficiaryIndexToShow, inherit, switchBeneficiaryPatch} from './beneficiaries';
import {CardFields} from './CardFields';
import {useFinishApplication} from './useFinishApplication';

/** The key of this form's answers in the begun job. */
const STEP = 4;

/** Handles a new answer. Returns the answers to store together with it, or `false` to reject it. */
function handleChange(change: FieldChange, answers: ApplicationAnswers, table: PostalTable) {
  const {ref, value, field} = change;
  // Checks the expiry year of an ID card, as the option sheet only checks selected dates, not typed ones.
  const refusal = impossibleDateMessage(field, value, answers);
  // For example, 29 February with the typed year 2574 (2031) is refused, and the field doesn't
  // keep the year.
  if (refusal) {
    openFlashMessage(refusal);
    return false;
  }
  // Radio answers can add or remove fields. This comes after the refusal, so a rejected answer
  // animates nothing.
  if (field.type === 'RADIO') animationSlide();
  // `endsWith` also matches refs with a prefix, as the form has several addresses. The value is
  // converted first, so a number is measured by its digits too.
  const isCompletePostcode = ref.endsWith('zipcode') && String(value).length === POSTCODE_DIGITS;
  if (isCompletePostcode) Keyboard.dismiss();
  return applicationPatch(change, answers, table);
}

interface ApplicationFormProps extends ScreenProps {
  /**
   * Its `quo_num` identifies the stored answers, so each quotation has its own.
   */
  item: LifeInformation;
  flow?: string;
  loaded: LoadedApplication;
  scrollView: RefObject<ScrollViewInstance | null>;
}

/** The form of a life insurance application, and the button that leads to the next step of the sale. */
export function ApplicationForm({item, flow, loaded, scrollView, ...screen}: ApplicationFormProps) {
  const {table} = loaded;
  const form = useJobForm<ApplicationAnswers>(STEP, item.quo_num, () => initialApplicationAnswers(item, loaded), {
    storedKey: 'value',
    keepsFormatting: true,
    onChange: (change, answers) => handleChange(change, answers, table),
    updateOutdatedAnswers: outdatedAnswersPatch,
  });
  // `answers` belongs to this render. Handlers that build a patch call `getLatest` instead, so
  // they don't start from outdated answers.
  const {values: answers, getLatest, set} = form;
  const finish = useFinishApplication(screen, {item, flow, form});

  const cards = applicationCards(answers);
  // Falsy once the form is complete. Otherwise its `card` tells `showMissing` whether a
  // beneficiary has to be selected first.
  const missing = missingInApplication(cards, answers);
  const scrolling = useScrollToMissing({missing, scrollView});

  const openOptions: FormProps['onPress'] = (field, data) => {
    // Uses the label as the title of the option sheet if the field has no placeholder.
    const titledField = {...field, placeholder: field.placeholder ?? field.label};
    // Places depend on the address entered so far. For other fields this is nullish, and the
    // field's own `data` is offered.
    const places = findDistrictOrSubdistrictOptions(getLatest(), table, field.ref ?? '');
    form.field.onPress?.(titledField, places ?? data);
  };
  const showPerson = (index: number) => set(switchBeneficiaryPatch(getLatest(), index));
  const showMissing = () => {
    const incompleteIndex = findBeneficiaryIndexToShow(answers);
    // The fields of one beneficiary are displayed at a time. If the third is incomplete while the
    // first is displayed, the third has to be selected before scrolling. A negative index means
    // that there is nobody to select.
    if (missing?.card === BENEFICIARY_CARD && incompleteIndex >= 0) showPerson(incompleteIndex);
    scrolling.showMissing();
  };

  return (
    <View style={styles.form}>
      {cards.map((card) => (
        <CardFields
          key={card.title}
          card={card}
          {...form.field}
          onPress={openOptions}
          partViews={scrolling.partViews}
          onCopyAddress={() => set(copyAddressToPayerPatch(getLatest()))}
          onShowPerson={showPerson}
          onClearPerson={() => set(beneficiaryPatch(getLatest(), inherit))}
        />
      ))}
      <NextButton isComplete={!missing} onNext={finish} showMissing={showMissing} />
      <SelectForm {...form.sheet} />
    </View>
  );
}

const styles = StyleSheet.create({form: {gap: normalize(12)}});
