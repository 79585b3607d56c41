import {type ReactNode, useRef} from 'react';
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm} from '@/components/layout';
import {SelectForm} from '@/components/sheets/SelectForm';
import {lacksAnswer} from '@/core/forms/missing';
import {normalize} from '@/core/scaling';
import type {FormField} from '@/core/types/form';
import {FormFields} from './FormFields';
import type {FormScreen} from './useFormScreen';

/** A card of the form. */
export interface FormCard {
  title: string;
  /** Stands above the fields. */
  scan?: ReactNode;
  form: readonly FormField[];
  /** A second form below the first. */
  more?: {title: string; form: readonly FormField[]};
}

interface FormCardsProps {
  cards: readonly FormCard[];
  screen: FormScreen;
  isComplete: boolean;
  /** Scrolls to a height of the page. */
  reveal: (y: number) => void;
  /** What the button says. */
  title?: string;
  onNext: () => void;
  /** Stands above the button. */
  children?: ReactNode;
}

/** A long flat form, card by card, and the button that leads on. */
export function FormCards({cards, screen, isComplete, reveal, title, onNext, children}: FormCardsProps) {
  const heights = useRef<number[]>([]).current;
  const showMissing = () => {
    const place = cards.findIndex(({form, more}) => lacksAnswer([...form, ...(more?.form ?? [])], screen.values));
    if (place >= 0) reveal(heights[place]);
  };
  return (
    <>
      {cards.map(({title, scan, form, more}, place) => (
        <CardForm
          key={title}
          onLayout={({nativeEvent}: LayoutChangeEvent) => {
            heights[place] = nativeEvent.layout.y;
          }}
        >
          <HeadLine title={title} />
          {scan}
          <FormFields form={form} screen={screen} />
          {more && (
            <View style={styles.more}>
              <HeadLine title={more.title} />
              <FormFields form={more.form} screen={screen} />
            </View>
          )}
        </CardForm>
      ))}
      {children}
      <NextButton title={title} isComplete={isComplete} onNext={onNext} showMissing={showMissing} />
      <SelectForm {...screen.sheet} />
    </>
  );
}

const styles = StyleSheet.create({more: {marginTop: normalize(12)}});
