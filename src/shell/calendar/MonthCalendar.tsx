import {useEffect, useRef, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {PADDING, Touchable} from '@/components/layout';
import {Pager} from '@/components/pickers/Pager';
import {addDays} from '@/core/lib/dates/dates';
import {normalize, width} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {arrowKeyProps} from '@/platform/arrowKeyProps';
import {clipped} from '@/platform/clipped';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';
import {isSameMonth} from './agendaDays';
import {WEEK_DAYS, WEEK_HEIGHT} from './calendarStyle';
import {type DaySelection, Week} from './Week';

interface MonthCalendarProps extends DaySelection {
  months: readonly Date[];
}

const WIDTH = width - 2 * PADDING;
const DAY = 24 * 60 * 60 * 1000;

const sundayOf = (day: Date) => addDays(day, -day.getDay());
/**
 * Returns the number of calendar weeks between two days. The result is rounded, as a day on which the clocks change is
 * longer or shorter.
 */
const countWeeksBetween = (first: Date, day: Date) =>
  Math.round((sundayOf(day).getTime() - sundayOf(first).getTime()) / (7 * DAY));
const lastDayOf = (month: Date) => new Date(month.getFullYear(), month.getMonth() + 1, 0);
/** Returns how many calendar weeks there are from the start of month `first` to the end of month `last`. */
const countWeeks = (first: Date, last = first) => countWeeksBetween(first, lastDayOf(last)) + 1;

/** The week of the selected day, which can be expanded to the whole month. Swiping turns to another week or month. */
export function MonthCalendar({months, ...selection}: MonthCalendarProps) {
  const [isOpen, setOpen] = useState(false);
  // The month stays rendered until the closing animation has finished.
  const [showsMonth, setShowsMonth] = useState(false);
  const opening = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    const toValue = isOpen ? 1 : 0;
    Animated.timing(opening, {toValue, duration: 250, useNativeDriver: false}).start(
      ({finished}) => finished && setShowsMonth(isOpen),
    );
  }, [isOpen, opening]);
  const toggle = () => {
    setShowsMonth(true);
    setOpen(!isOpen);
  };

  return (
    <View {...arrowKeyProps} style={styles.calendar}>
      <View style={styles.names}>
        {WEEK_DAYS.map((name) => (
          <Text key={name} style={styles.name}>
            {name}
          </Text>
        ))}
      </View>
      {showsMonth ? (
        <MonthPager months={months} opening={opening} {...selection} />
      ) : (
        <WeekPager months={months} {...selection} />
      )}
      <Touchable
        aria-label={isOpen ? 'แสดงสัปดาห์เดียว' : 'แสดงทั้งเดือน'}
        aria-expanded={isOpen}
        onPress={toggle}
        style={styles.knob}
      >
        <Glyph set="Feather" name={isOpen ? 'chevron-up' : 'chevron-down'} size={normalize(20)} color={color.gray_2} />
      </Touchable>
    </View>
  );
}

/** The month of the selected day. `opening` is 0 while only that day's week is visible, and 1 for the whole month. */
function MonthPager({months, opening, ...selection}: MonthCalendarProps & {opening: Animated.Value}) {
  const {selectedDay, onSelectDay} = selection;
  const page = months.findIndex((month) => isSameMonth(month, selectedDay));
  const month = months[page];
  const between = (closed: number, open: number) =>
    opening.interpolate({inputRange: [0, 1], outputRange: [closed, open]});
  const height = between(WEEK_HEIGHT, countWeeks(month) * WEEK_HEIGHT);
  const translateY = between(-countWeeksBetween(month, selectedDay) * WEEK_HEIGHT, 0);
  return (
    <Animated.View style={[{height}, clipped]}>
      <Animated.View style={{transform: [{translateY}]}}>
        <Pager
          count={months.length}
          page={page}
          width={WIDTH}
          onChange={(next) => onSelectDay(months[next])}
          renderPage={(index) => Math.abs(index - page) < 2 && <MonthPage month={months[index]} {...selection} />}
        />
      </Animated.View>
    </Animated.View>
  );
}

function WeekPager({months, ...selection}: MonthCalendarProps) {
  const {selectedDay, onSelectDay} = selection;
  const first = months[0];
  const last = months[months.length - 1];
  const page = countWeeksBetween(first, selectedDay);
  /** Selects the same weekday in another week, or the nearest day that the calendar offers. */
  const turnTo = (next: number) => {
    const day = addDays(selectedDay, (next - page) * 7);
    onSelectDay(new Date(Math.min(Math.max(day.getTime(), first.getTime()), lastDayOf(last).getTime())));
  };
  return (
    <Pager
      count={countWeeks(first, last)}
      page={page}
      width={WIDTH}
      onChange={turnTo}
      renderPage={(index) =>
        Math.abs(index - page) < 2 && <Week sunday={addDays(sundayOf(first), index * 7)} {...selection} />
      }
    />
  );
}

const MonthPage = ({month, ...selection}: DaySelection & {month: Date}) =>
  Array.from({length: countWeeks(month)}, (_, row) => (
    // biome-ignore lint/suspicious/noArrayIndexKey: weeks are identified by their position in the month
    <Week key={row} sunday={addDays(sundayOf(month), row * 7)} month={month} {...selection} />
  ));

const styles = StyleSheet.create({
  calendar: {alignItems: 'center', paddingHorizontal: PADDING, backgroundColor: '#fff'},
  names: {flexDirection: 'row', width: WIDTH},
  name: {...fontStyle.Medium12, flex: 1, color: color.gray_2, textAlign: 'center'},
  knob: {paddingVertical: normalize(4), paddingHorizontal: normalize(40)},
});
