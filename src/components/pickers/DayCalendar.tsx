import {useEffect, useRef, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {Loading} from '@/components/display/Blank';
import {currentTime} from '@/core/clock';
import {dateText} from '@/core/lib/dates/dates';
import {columnWidth} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {calendarSize} from '@/kit/base/calendar/calendarSize';
import {cellDate, monthGrid} from '@/kit/base/calendar/monthGrid';
import {shiftDate} from '@/kit/base/dateLimits';
import {Text} from '@/platform/Text';
import {DAY_HEIGHT, Day} from './Day';
import {isSelectableDay} from './isSelectableDay';
import {Pager} from './Pager';

interface DayCalendarProps {
  date: Date;
  dateSelect?: Date;
  width: number;
  type?: string;
  firstDate: Date;
  lastDate?: Date | string;
  /** Called with the selected day, combined with the current time. */
  onChangeDate: (day: Date) => void;
  /** Called with a date in the month that the user has swiped to. */
  onChangeMonth: (date: Date) => void;
}

const WEEK_DAYS = ['อา.', 'จ.', 'อ.', 'พ.', 'พฤ.', 'ศ.', 'ส.'];
/** Number of months that the user can swipe to before and after the initial one. */
const REACH = 3;
/** Number of pages that are rendered on each side of the visible one. */
const RENDERED_PAGES = 2;
const OPENING_MS = 400;
const HEIGHT = calendarSize(250);

const cellsOf = (month: Date) => monthGrid(month.getFullYear(), month.getMonth());

interface MonthDaysProps extends Pick<DayCalendarProps, 'dateSelect' | 'type' | 'firstDate' | 'lastDate'> {
  month: Date;
  onPress: (day: Date) => void;
}

/** The days of a month, in weeks from Sunday to Saturday. */
function MonthDays({month, dateSelect, type, firstDate, lastDate, onPress}: MonthDaysProps) {
  const selected = dateSelect && dateText(dateSelect);
  return (
    <View style={styles.days}>
      {cellsOf(month).map((cell) => {
        const day = cellDate(cell);
        return (
          <View key={day.getTime()} style={styles.cell}>
            {cell.isCurrentMonth && (
              <Day
                day={day}
                isChosen={dateText(day) === selected}
                isPickable={isSelectableDay(day, type, firstDate, lastDate)}
                firstDate={firstDate}
                lastDate={lastDate}
                onPress={() => onPress(day)}
              />
            )}
          </View>
        );
      })}
    </View>
  );
}

/** The days of a month. The user can swipe to the previous and the next month. */
export function DayCalendar({
  date,
  dateSelect,
  width,
  type,
  firstDate,
  lastDate,
  onChangeDate,
  onChangeMonth,
}: DayCalendarProps) {
  const [initialDate] = useState(date);
  const [page, setPage] = useState(REACH);
  const [isReady, setReady] = useState(false);
  const height = useRef(new Animated.Value(HEIGHT)).current;

  useEffect(() => {
    // Waits until the calendar is fully visible before rendering its days.
    const timer = setTimeout(() => setReady(true), OPENING_MS);
    return () => clearTimeout(timer);
  }, []);

  const monthOf = (index: number) => shiftDate(initialDate, index - REACH, 'month');
  const rows = cellsOf(monthOf(page)).length / 7;

  useEffect(() => {
    if (isReady) Animated.timing(height, {toValue: rows * DAY_HEIGHT, duration: 300, useNativeDriver: false}).start();
  }, [isReady, rows, height]);

  const selectDay = (day: Date) => {
    const withTime = new Date(day);
    const now = currentTime();
    withTime.setHours(now.getHours(), now.getMinutes());
    onChangeDate(withTime);
  };
  const selectPage = (next: number) => {
    setPage(next);
    onChangeMonth(monthOf(next));
  };

  const renderMonth = (index: number) => {
    const isNearby = Math.abs(index - page) <= RENDERED_PAGES;
    if (!isNearby) return <Loading />;
    return (
      <MonthDays
        month={monthOf(index)}
        dateSelect={dateSelect}
        type={type}
        firstDate={firstDate}
        lastDate={lastDate}
        onPress={selectDay}
      />
    );
  };

  return (
    <View style={styles.body}>
      <View style={styles.week}>
        {WEEK_DAYS.map((name) => (
          <Text key={name} style={[styles.cell, styles.weekDay]}>
            {name}
          </Text>
        ))}
      </View>
      <Animated.View style={{height}}>
        {isReady ? (
          <Pager count={2 * REACH + 1} page={page} width={width} onChange={selectPage} renderPage={renderMonth} />
        ) : (
          <Loading />
        )}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  week: {flexDirection: 'row', paddingTop: calendarSize(10)},
  cell: {width: columnWidth(7)},
  weekDay: {fontFamily: fontType.bold, fontSize: size.s16, color: color.gray_2, textAlign: 'center'},
  days: {flexDirection: 'row', flexWrap: 'wrap'},
  body: {paddingBottom: calendarSize(6)},
});
