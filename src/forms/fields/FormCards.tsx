import type {ReactNode, RefObject} from 'react';
import {type ScrollViewInstance, StyleSheet, View} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm} from '@/components/layout';
import {SelectForm} from '@/components/sheets/SelectForm';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {findMissingAnswer} from '@/core/forms/missing';
import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';
import {trackPartView} from '@/kit/base/partViews';
import {FormFields} from './FormFields';
import type {FormScreen} from './useFormScreen';
import {type MissingAnswer, useScrollToMissing} from './useScrollToMissing';

/** One card of a long form. */
export interface FormCard {
  title?: string;
  /** Rendered above the fields. */
  header?: ReactNode;
  form: readonly FormField[];
  /** A second form with its own title, rendered below the first one. */
  secondForm?: {title: string; form: readonly FormField[]};
}

/** Returns the first missing or incomplete required answer in the cards, or `undefined` if all are complete. */
export function findMissingInCards(cards: readonly FormCard[], answers: ValueMap): MissingAnswer | undefined {
  for (const [index, {form, secondForm}] of cards.entries()) {
    const missing = findMissingAnswer(form, answers);
    if (missing) return {card: index, ...missing};
    const missingInSecond = secondForm && findMissingAnswer(secondForm.form, answers);
    if (missingInSecond) return {card: secondForm.title, ...missingInSecond};
  }
  return undefined;
}

interface FormCardsProps {
  cards: readonly FormCard[];
  screen: FormScreen;
  /** Why the button is disabled even if all answers are complete. In that case, shown when the user presses it. */
  disabledReason?: string | false;
  /** Ref of the scroll view that contains the cards. */
  scrollView: RefObject<ScrollViewInstance | null>;
  /** Label of the button. Default: "ถัดไป". */
  title?: string;
  onNext: () => void;
  /** Rendered above the button. */
  children?: ReactNode;
}

/** Less padding at the top for cards without a title, as the fields have a margin above them. */
const untitledCard = {paddingTop: normalize(2)};

/** A long form that is divided into cards, with the button that submits it or opens the next step. */
export function FormCards({cards, screen, disabledReason, scrollView, title, onNext, children}: FormCardsProps) {
  const missing = findMissingInCards(cards, screen.values);
  const {partViews, showMissing} = useScrollToMissing({missing, scrollView});
  const showWhyDisabled = () => {
    if (!showMissing() && disabledReason) openFlashMessage({type: 'warn', header: disabledReason});
  };
  return (
    <>
      {cards.map(({title, header, form, secondForm}, index) => (
        <CardForm key={title ?? index} {...trackPartView(partViews, index)} viewStyle={!title && untitledCard}>
          {title && <HeadLine title={title} />}
          {header}
          <FormFields form={form} screen={screen} partViews={partViews} />
          {secondForm && (
            <View {...trackPartView(partViews, secondForm.title)} style={styles.secondForm}>
              <HeadLine title={secondForm.title} />
              <FormFields form={secondForm.form} screen={screen} partViews={partViews} />
            </View>
          )}
        </CardForm>
      ))}
      {children}
      <NextButton
        title={title}
        isComplete={!missing && !disabledReason}
        onNext={onNext}
        showMissing={showWhyDisabled}
      />
      <SelectForm {...screen.sheet} />
    </>
  );
}

const styles = StyleSheet.create({secondForm: {marginTop: normalize(12)}});
