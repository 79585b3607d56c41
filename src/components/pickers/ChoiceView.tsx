/*
 * Draws a grid of twelve choices and turns a tap into a new date. Both calendars give the shared
 * grid their texts and the index of the current choice, and get back the index that was tapped.
 * They shift `date` by the difference between the two and pass the result to their caller. Nothing
 * is stored here, so the highlight follows from `date` alone.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {getMonthInThailand} from '@/core/lib/dates/monthNames';
import {columnWidth} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {calendarSize} from '@/kit/base/calendar/calendarSize';
import {shiftDate} from '@/kit/base/dateLimits';
import {ariaCurrent} from '@/platform/ariaCurrent';
import {Text} from '@/platform/Text';

interface ChoiceViewProps {
  title: string;
  /**
   * Each text is also the React key of its choice, so no two may be equal.
   */
  choices: readonly string[];
  selectedIndex: number;
  selectedFont: string;
  onPress: (index: number) => void;
}

/** Twelve months or years in three columns, below a title. */
const ChoiceView = ({title, choices, selectedIndex, selectedFont, onPress}: ChoiceViewProps) => (
  <View style={styles.view}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <View style={styles.choices}>
      {choices.map((choice, index) => (
        <Pressable
          key={choice}
          role="button"
          {...ariaCurrent(index === selectedIndex)}
          onPress={() => onPress(index)}
          style={({pressed}) => [styles.choice, pressed && styles.pressed]}
        >
          <Text style={[styles.text, index === selectedIndex && {fontFamily: selectedFont, color: color.red_main}]}>
            {choice}
          </Text>
        </Pressable>
      ))}
    </View>
  </View>
);

/**
 * `YearCalendar` maps over this array too, but just for its length.
 */
const months = Array.from({length: 12}, (_, month) => getMonthInThailand(month) ?? '');

interface MonthCalendarProps {
  date: Date;
  /** Called with `date`, moved to the selected month. */
  onChangeMonth: (date: Date) => void;
}

/**
 * Tapping February (1) while `date` is in May (4) shifts it by 1 - 4 = -3 months.
 */
export const MonthCalendar = ({date, onChangeMonth}: MonthCalendarProps) => (
  <ChoiceView
    title="เลือกเดือน"
    choices={months}
    selectedIndex={date.getMonth()}
    selectedFont={fontType.bold}
    onPress={(month) => onChangeMonth(shiftDate(date, month - date.getMonth(), 'month'))}
  />
);

/**
 * Doubles as the index of the current year, which leaves six later years.
 */
const YEARS_BEFORE = 5;

interface YearCalendarProps {
  date: Date;
  /** Called with `date`, moved to the selected year. */
  onChangeYear: (date: Date) => void;
}

/**
 * For 2024, the choices run from 2562 to 2573 (Buddhist years). Tapping 2573, at index 11, shifts
 * `date` by 11 - 5 = 6 years, to 2030.
 */
export const YearCalendar = ({date, onChangeYear}: YearCalendarProps) => (
  <ChoiceView
    title="เลือกปี"
    choices={months.map((_, index) => String(date.getFullYear() + 543 - YEARS_BEFORE + index))}
    selectedIndex={YEARS_BEFORE}
    selectedFont={fontType.medium}
    onPress={(index) => onChangeYear(shiftDate(date, index - YEARS_BEFORE, 'year'))}
  />
);

const styles = StyleSheet.create({
  view: {height: calendarSize(260)},
  title: {
    paddingBottom: calendarSize(8),
    fontFamily: fontType.bold,
    fontSize: size.s20,
    color: '#fff',
    textAlign: 'center',
    backgroundColor: color.red_main,
  },
  choices: {flex: 1, flexDirection: 'row', flexWrap: 'wrap', padding: calendarSize(8)},
  choice: {width: columnWidth(3), height: '25%', alignItems: 'center', justifyContent: 'center'},
  pressed: {opacity: 0.5},
  text: {fontSize: size.s20, color: '#000'},
});
