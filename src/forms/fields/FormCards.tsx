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
import {type MissingAnswer, useWayToMissing} from './useWayToMissing';

/** A card of the form. */
export interface FormCard {
  title?: string;
  /** Stands above the fields. */
  scan?: ReactNode;
  form: readonly FormField[];
  /** A second form below the first. */
  more?: {title: string; form: readonly FormField[]};
}

/** The first answer that the cards still lack. */
export function missingInCards(cards: readonly FormCard[], answers: ValueMap): MissingAnswer | undefined {
  for (const [place, {form, more}] of cards.entries()) {
    const missing = findMissingAnswer(form, answers);
    if (missing) return {card: place, ...missing};
    const below = more && findMissingAnswer(more.form, answers);
    if (below) return {card: more.title, ...below};
  }
  return undefined;
}

interface FormCardsProps {
  cards: readonly FormCard[];
  screen: FormScreen;
  /** Why the answers won't do, where no field tells. */
  whyNot?: string | false;
  /** The cards lie directly in it. */
  page: RefObject<ScrollViewInstance | null>;
  /** What the button says. */
  title?: string;
  onNext: () => void;
  /** Stands above the button. */
  children?: ReactNode;
}

/** The fields bring their distance from what is above. */
const untitled = {paddingTop: normalize(2)};

/** A long flat form, card by card, and the button that leads on. */
export function FormCards({cards, screen, whyNot, page, title, onNext, children}: FormCardsProps) {
  const missing = missingInCards(cards, screen.values);
  const {places, showMissing} = useWayToMissing({missing, page});
  return (
    <>
      {cards.map(({title, scan, form, more}, place) => (
        <CardForm key={title ?? place} {...trackPartView(places, place)} viewStyle={!title && untitled}>
          {title && <HeadLine title={title} />}
          {scan}
          <FormFields form={form} screen={screen} places={places} />
          {more && (
            <View {...trackPartView(places, more.title)} style={styles.more}>
              <HeadLine title={more.title} />
              <FormFields form={more.form} screen={screen} places={places} />
            </View>
          )}
        </CardForm>
      ))}
      {children}
      <NextButton
        title={title}
        isComplete={!missing && !whyNot}
        onNext={onNext}
        showMissing={() => showMissing() || (whyNot && openFlashMessage({type: 'warn', header: whyNot}))}
      />
      <SelectForm {...screen.sheet} />
    </>
  );
}

const styles = StyleSheet.create({more: {marginTop: normalize(12)}});
