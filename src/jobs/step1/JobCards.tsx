/*
 * Builds the address card of a job's form and renders a list of cards with the button below them.
 * Each card records its height on the page as it is laid out. `showMissing` uses these heights to
 * reveal the first card that lacks an answer.
 */
import {type ReactNode, useRef} from 'react';
import {type LayoutChangeEvent, StyleSheet, View} from 'react-native';
import {NextButton} from '@/components/buttons/NextButton';
import {HeadLine} from '@/components/headers/HeadLine';
import {CardForm} from '@/components/layout';
import {SelectForm} from '@/components/sheets/SelectForm';
import {openFlashMessage} from '@/core/alert/dropDownHolder';
import {lacksAnswer} from '@/core/forms/missing';
import {normalize} from '@/core/scaling';
import type {FormField, ValueMap} from '@/core/types/form';
import {copyForm} from '@/forms/fields/copyForm';
import {FormFields} from '@/forms/fields/FormFields';
import {required} from '@/forms/fields/fields';
import type {FormScreen} from '@/forms/fields/useFormScreen';
import {form_address_1, form_work_2} from '@/forms/jobs/job';
import {anotherAddress} from '../address/deliveryAddress';

/** A card of the form. */
export interface JobCard {
  /**
   * Also the React key of the card, so titles must differ within one list.
   */
  title: string;
  /** Stands above the fields. */
  scan?: ReactNode;
  form: readonly FormField[];
  /** A second form below the first. */
  more?: {title: string; form: readonly FormField[]};
}

/** A policy that goes elsewhere needs the whole address. */
const delivery = {title: 'กรอกที่อยู่ใหม่', form: copyForm(form_address_1).map(required)};

/**
 * Attaches the delivery form only while `sendtype` equals `anotherAddress`. With any other value
 * `more` becomes undefined, even if the given card had one.
 */
export const addressCard = (
  {sendtype}: ValueMap,
  card: JobCard = {title: 'ที่อยู่หน้ากรมธรรม์', form: form_work_2},
): JobCard => ({
  ...card,
  more: sendtype === anotherAddress ? delivery : undefined,
});

/** Districts are those of the typed postcode. */
export const onNoDistricts = () => openFlashMessage({type: 'warn', header: 'กรุณากรอกรหัสไปรษณีย์ให้ถูกต้องก่อน'});

interface JobCardsProps {
  cards: readonly JobCard[];
  screen: FormScreen;
  isComplete: boolean;
  /** Scrolls to a height of the page. */
  reveal: (y: number) => void;
  /** What the button says. */
  next?: string;
  onNext: () => void;
}

/** The form of a job, card by card, and the button that leads on. */
export function JobCards({cards, screen, isComplete, reveal, next, onNext}: JobCardsProps) {
  // Indexed like `cards`. The same array is kept between renders, and writing to it doesn't cause
  // another render.
  const heights = useRef<number[]>([]).current;
  // Checks both forms of a card together. If card 0 is complete and the second form of card 1
  // lacks an answer, `place` is 1 and the page goes to the top of card 1. If nothing is missing,
  // `place` is -1 and nothing scrolls.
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
            // Runs again when the layout changes, so the heights stay right after a card above
            // grows. `y` is relative to the parent view.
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
      <NextButton title={next} isComplete={isComplete} onNext={onNext} showMissing={showMissing} />
      <SelectForm {...screen.sheet} />
    </>
  );
}

const styles = StyleSheet.create({more: {marginTop: normalize(12)}});
