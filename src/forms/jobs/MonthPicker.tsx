import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {Form} from '@/components/inputs/Form';
import {SelectForm} from '@/components/sheets/SelectForm';
import {type MonthPeriod, type PeriodChoices, withPickedPeriod} from '@/core/lib/dates/monthPeriod';
import {normalize} from '@/core/scaling';
import type {SheetHandle} from '@/core/types/sheets';
import {form_input_exp} from './smallForms';

interface MonthPickerProps {
  period: MonthPeriod;
  /** The available months and years. Until they have been loaded, the user can select nothing. */
  choices?: PeriodChoices;
  onSelect: (period: MonthPeriod) => void;
}

/** Two fields for selecting the month and year of a report. */
export function MonthPicker({period, choices, onSelect}: MonthPickerProps) {
  const sheet = useRef<SheetHandle>(null);
  return (
    <View style={styles.boxes}>
      {form_input_exp.map((field) => (
        <Form
          key={field.id}
          item={field}
          value={{...period}}
          onPress={(pressedField, data) => sheet.current?.open(pressedField, choices?.[data as keyof PeriodChoices])}
        />
      ))}
      <SelectForm
        ref={sheet}
        answers={{month: period.monthValue, year: period.yearValue}}
        fnCallback={(field, option) => onSelect(withPickedPeriod(period, field, option))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  boxes: {width: '80%', alignSelf: 'center', marginVertical: normalize(14)},
});
