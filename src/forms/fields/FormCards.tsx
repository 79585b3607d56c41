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

/** A card of the form. */
export interface FormCard {
  title?: string;
  /** Stands above the fields. */
  header?: ReactNode;
  form: readonly FormField[];
  /** A second form below the first. */
  secondForm?: {title: string; form: readonly FormField[]};
}

/** The first answer that the cards still lack. */
export function findMissingInCards(cards: readonly FormCard[], answers: ValueMap): MissingAnswer | undefined {
  for (const [index, {form, secondForm}] of cards.entries()) {
    const missing = findMissingAnswer(form, answers);
    if (missing) return {card: index, ...missing};
    const below = secondForm && findMissingAnswer(secondForm.form, answers);
    if (below) return {card: secondForm.title, ...below};
  }
  return undefined;
}

interface FormCardsProps {
  cards: readonly FormCard[];
  screen: FormScreen;
  /** Why the answers won't do, where no field tells. */
  disabledReason?: string | false;
  /** The cards lie directly in it. */
  page: RefObject<ScrollViewInstance | null>;
  /** What the button says. */
  title?: string;
  onNext: () => void;
  /** Stands above the button. */
  children?: ReactNode;
}

/** The fields bring their distance from what is above. */
const untitledCard = {paddingTop: normalize(2)};

/** A long flat form, card by card, and the button that leads on. */
export function FormCards({cards, screen, disabledReason, page, title, onNext, children}: FormCardsProps) {
  const missing = findMissingInCards(cards, screen.values);
  const {partViews, showMissing} = useScrollToMissing({missing, page});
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
