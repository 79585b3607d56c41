/*
 * Lays out the weekday names, the grid of days and the message about a rejected day. The state
 * lives in the `calendar` object from `useCalendar`, which the parent passes in: its `month`
 * decides the cells, its `selection` and `pendingDay` decide how each `DayKey` looks, and a press
 * goes back through its `tap`. `Calendar` renders this component, so its props are imported as a
 * type only, which leaves no import cycle at run time.
 */
import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {columnWidth} from '@/core/scaling';
import {Text} from '@/platform/Text';
import type {CalendarProps} from './Calendar';
import {calendarSize} from './calendarSize';
import {DayKey, KEY_HEIGHT} from './DayKey';
import type {CalendarLook} from './look';
import {cellDate, monthGrid} from './monthGrid';
import {isDaySelected} from './selection';
import type {useCalendar} from './useCalendar';

/**
 * Starts with Sunday, and has to match the column order of the cells from `monthGrid`. A language
 * without an entry here, including the default '', gets no weekday names.
 */
const WEEK_DAYS: Readonly<Record<string, readonly string[]>> = {
  th: ['อา.', 'จ.', 'อ.', 'พ.', 'พฤ.', 'ศ.', 'ส.'],
  en: ['S', 'M', 'T', 'W', 'T', 'F', 'S'],
};

type MonthPageProps = Pick<
  CalendarProps,
  'mode' | 'minDate' | 'maxDate' | 'language' | 'holiday' | 'holidayMode' | 'textHoliday'
> & {
  calendar: ReturnType<typeof useCalendar>;
  look: CalendarLook;
};

/** The days of the displayed month. If a tapped day is rejected, the reason is briefly shown below them. */
export function MonthPage({
  mode,
  minDate,
  maxDate,
  language = '',
  holiday,
  holidayMode,
  textHoliday,
  calendar,
  look: {colors, fontFamily, warning: warningStyle},
}: MonthPageProps) {
  const {month, selection, pendingDay, tap, warning} = calendar;
  // Timestamps instead of `Date` objects, so that `useMemo` compares the limits by value. A parent
  // that creates an equal `minDate` on each render doesn't cause the grid to be rebuilt.
  const first = minDate?.getTime();
  const last = maxDate?.getTime();
  // `holiday` is compared by reference, so a new array rebuilds the cells even if its dates are
  // the same.
  const cells = useMemo(
    () => monthGrid(month.getFullYear(), month.getMonth(), first, last, holiday, holidayMode),
    [month, first, last, holiday, holidayMode],
  );
  return (
    <View style={styles.page}>
      <View style={styles.week}>
        {WEEK_DAYS[language]?.map((name, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the weekdays are fixed, and their initials aren't unique
          <Text key={index} style={[styles.weekDay, {fontFamily, color: colors.weekDaysColor}]}>
            {name}
          </Text>
        ))}
      </View>
      <View style={styles.month}>
        <View style={styles.days}>
          {cells.map((cell) => {
            const day = cellDate(cell);
            // The time serves as the key and for the comparison with `pendingDay`, because two
            // `Date` objects for the same day are never `===`. Disabled days inside a selected
            // range aren't highlighted. An empty `textHoliday` also falls back to the default, as
            // `||` is used.
            return (
              <DayKey
                key={day.getTime()}
                cell={cell}
                isSelected={!cell.disabled && isDaySelected(mode, selection, day)}
                isBeingChecked={pendingDay?.getTime() === day.getTime()}
                colors={colors}
                textHoliday={textHoliday || 'วันหยุด'}
                onPress={tap}
              />
            );
          })}
        </View>
        {warning && (
          <View role="alert" style={styles.warning}>
            <Text style={[styles.warningText, warningStyle]}>{warning.message}</Text>
            <Text style={[styles.warningText, warningStyle]}>{warning.description}</Text>
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * `weekDay` has the same `columnWidth(7)` as the key in `DayKey`, which keeps the names above
 * their columns. Change both together.
 */
const styles = StyleSheet.create({
  page: {paddingHorizontal: calendarSize(10), paddingTop: calendarSize(10)},
  week: {flexDirection: 'row', marginBottom: calendarSize(4)},
  weekDay: {width: columnWidth(7), textAlign: 'center', fontSize: calendarSize(18)},
  // At least as high as six weeks, so that the buttons don't move when the user changes the month.
  month: {minHeight: KEY_HEIGHT * 6},
  days: {flexDirection: 'row', flexWrap: 'wrap'},
  warning: {paddingTop: calendarSize(2)},
  warningText: {textAlign: 'center'},
});
