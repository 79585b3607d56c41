import type {RefObject} from 'react';
import {Keyboard, type ScrollViewInstance, StyleSheet, View} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import type {FormProps} from '@/components/inputs/Form';
import type {ScreenProps} from '@/components/screen/screenWrapper';
import {useRequest} from '@/components/screen/useRequest';
import {SelectForm} from '@/components/sheets/SelectForm';
import {animationSlide} from '@/core/lib/animationSlide';
import {noSuchDay} from '@/core/lib/dates/birthDate';
import {lifeHeaders, nextLifeStep, withMessage} from '@/core/lib/life/lifeSale';
import {POSTCODE_DIGITS} from '@/core/lib/text/formats';
import {route} from '@/core/navigation/navigate';
import {SAVE_INFORMATION_LIFE} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import type {LifeInformation} from '@/core/records/life';
import {normalize} from '@/core/scaling';
import {sessionStore} from '@/core/session/sessionStore';
import type {FormRules} from '@/forms/fields/useFormScreen';
import {useJobForm} from '@/forms/fields/useJobForm';
import {useWayToMissing} from '@/forms/fields/useWayToMissing';
import {offeredPlaces} from './addressLists';
import {
  applicationChange,
  copiedAddress,
  type OpenedApplication,
  settledAnswers,
  startOfApplication,
} from './applicationAnswers';
import {applicationCards, BENEFICIARY, missingInApplication} from './applicationCards';
import {toApplication} from './applicationRecord';
import {beneficiaryAnswers, beneficiaryToComplete, inherit, showBeneficiary} from './beneficiaries';
import {CardFields} from './CardFields';

/** The place of this form among those of the sale, as the steps above it count. */
const STEP = 4;

interface ApplicationFormProps extends ScreenProps {
  item: LifeInformation;
  flow?: string;
  opened: OpenedApplication;
  page: RefObject<ScrollViewInstance | null>;
}

export function ApplicationForm({item, flow, opened, page, ...screen}: ApplicationFormProps) {
  const {table} = opened;
  const begin = () => startOfApplication(item, opened);
  const rules: FormRules = {
    storedKey: 'value',
    keepsFormatting: true,
    onChange(change, answers) {
      // The sheet has looked at what is picked there, but the year in which a card runs out is typed.
      const refusal = noSuchDay(change.field, change.value, answers);
      if (refusal) {
        screen.openFlashMessage(refusal);
        return false;
      }
      if (change.field.type === 'RADIO') animationSlide();
      // There is nothing more to type.
      if (change.ref.endsWith('zipcode') && String(change.value).length === POSTCODE_DIGITS) Keyboard.dismiss();
      return applicationChange(change, answers, table);
    },
  };
  const form = useJobForm(STEP, item.quo_num, begin, rules, settledAnswers);
  const {values: answers, getLatest, set} = form;

  const cards = applicationCards(answers);
  const missing = missingInApplication(cards, answers);
  const way = useWayToMissing({missing, page});

  /** Places are those of the field's own address. The sheet of a field without a placeholder is headed by its label. */
  const openOptions: FormProps['onPress'] = ({placeholder, ...field}, data) =>
    form.field.onPress?.(
      {...field, placeholder: placeholder ?? field.label},
      offeredPlaces(getLatest(), table, field.ref ?? '') ?? data,
    );

  const showPerson = (index: number) => set(showBeneficiary(getLatest(), index));
  const showMissing = () => {
    const person = beneficiaryToComplete(answers);
    if (missing?.card === BENEFICIARY && person >= 0) showPerson(person);
    way.showMissing();
  };

  const request = useRequest(screen);
  const goOn = () => {
    const application = toApplication(getLatest());
    const next = nextLifeStep('LifePersonalInfoScene', application, sessionStore);
    const header = lifeHeaders[next];
    // The questionnaires save the application with their answers.
    if (next === 'LifeQuestionScene') return route(next, {flow, item: application, header});
    if (next === 'LifePayerQuestionScene') return route(next, {flow, item: {...application, question: {}}, header});
    return request(
      () => POST(SAVE_INFORMATION_LIFE, application).then(withMessage),
      () => {
        form.markSent();
        return next === 'LifeSignScene'
          ? route(next, {flow, item: application, header})
          : route(next, {flow: 'LIFE', item, header});
      },
    );
  };

  return (
    <View style={styles.form}>
      {cards.map((card) => (
        <CardFields
          key={card.title}
          card={card}
          {...form.field}
          onPress={openOptions}
          places={way.places}
          onCopyAddress={() => set(copiedAddress(getLatest()))}
          onShowPerson={showPerson}
          onClearPerson={() => set(beneficiaryAnswers(getLatest(), inherit))}
        />
      ))}
      <NextButton isComplete={!missing} onNext={goOn} showMissing={showMissing} />
      <SelectForm {...form.sheet} />
    </View>
  );
}

const styles = StyleSheet.create({form: {gap: normalize(12)}});
