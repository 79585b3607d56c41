/*
 * Draws seven days as buttons, for both the single week and the rows of a whole month. The
 * selection comes from `Agenda` through the pagers, and a press goes back the same way, so a week
 * keeps no state of its own. Whether a day is selected, dimmed, today or marked is worked out anew
 * in each render.
 */
import {memo} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {currentTime} from '@/core/clock';
import {addDays, dateText, isToday} from '@/core/lib/dates/dates';
import {getMonthInThailand} from '@/core/lib/dates/monthNames';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {ariaCurrent} from '@/platform/ariaCurrent';
import {Text} from '@/platform/Text';
import {isSameMonth} from './agendaDays';
import {ACCENT_COLOR, WEEK_HEIGHT} from './calendarStyle';

export interface DaySelection {
  selectedDay: Date;
  /**
   * Also called for dimmed days. `Agenda` ignores days outside the months that the calendar
   * offers.
   */
  onSelectDay: (day: Date) => void;
  /**
   * Called for each day in each render, so it must be a quick lookup.
   */
  hasEvents: (day: Date) => boolean;
}

interface WeekProps extends DaySelection {
  /**
   * Must be a Sunday, as the days are drawn in the order of the weekday names above them. This
   * isn't checked.
   */
  sunday: Date;
  /** The displayed month, if the calendar shows a whole month. Days of other months are dimmed. */
  month?: Date;
}

/** A week, with a dot below each day that has events. */
export const Week = memo(({sunday, month, selectedDay, onSelectDay, hasEvents}: WeekProps) => (
  <View style={styles.week}>
    {[0, 1, 2, 3, 4, 5, 6].map((index) => {
      const day = addDays(sunday, index);
      // Compares the dates as text, as two `Date` objects for the same day are never equal.
      const isChosen = dateText(day) === dateText(selectedDay);
      // January 2027 starts on a Friday, so 27 to 31 December are dimmed in its first row. Without
      // `month`, no day is dimmed.
      const isOutside = month && !isSameMonth(day, month);
      // The label has the year of the Buddhist calendar, such as 2569 for 2026. Later text styles
      // win, so today's number is white while it is selected.
      return (
        <Pressable
          key={index}
          role="button"
          aria-label={`${day.getDate()} ${getMonthInThailand(day.getMonth())} ${day.getFullYear() + 543}`}
          {...ariaCurrent(isChosen)}
          onPress={() => onSelectDay(day)}
          style={({pressed}) => [styles.day, pressed && styles.pressed]}
        >
          <View style={[styles.face, isChosen && styles.chosen]}>
            <Text
              style={[
                styles.number,
                isOutside && styles.outside,
                isToday(day, currentTime()) && styles.today,
                isChosen && styles.chosenNumber,
              ]}
            >
              {day.getDate()}
            </Text>
          </View>
          <View style={[styles.dot, hasEvents(day) && styles.marked]} />
        </Pressable>
      );
    })}
  </View>
));

const FACE = normalize(32);

/**
 * `MonthCalendar` computes its height and offset in multiples of `WEEK_HEIGHT`, so a week must be
 * exactly that high. The dot takes up space even when it is invisible, which keeps the numbers
 * level.
 */
const styles = StyleSheet.create({
  week: {flexDirection: 'row', height: WEEK_HEIGHT},
  day: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: normalize(2)},
  pressed: {opacity: 0.6},
  face: {width: FACE, height: FACE, borderRadius: FACE / 2, alignItems: 'center', justifyContent: 'center'},
  chosen: {backgroundColor: ACCENT_COLOR},
  number: {...fontStyle.Regular16, color: color.black},
  outside: {color: color.place},
  today: {...fontStyle.Bold16, color: ACCENT_COLOR},
  chosenNumber: {...fontStyle.Bold16, color: '#fff'},
  dot: {width: normalize(5), height: normalize(5), borderRadius: normalize(3)},
  marked: {backgroundColor: ACCENT_COLOR},
});
