import {useRef, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {currentTime} from '@/core/clock';
import {calOverWarrantyNew, footerWarranty} from '@/core/lib/dates/coverDates';
import {dateText, toDate} from '@/core/lib/dates/dates';
import {textWarning} from '@/core/lib/dates/holidayCheck';
import {normalize, width as windowWidth} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {arrowKeyProps} from '@/platform/arrowKeyProps';
import {Text} from '@/platform/Text';
import {MonthCalendar, YearCalendar} from './ChoiceView';
import {DayCalendar} from './DayCalendar';
import {HeadCalendar} from './HeadCalendar';

interface PagedCalendarProps {
  /** Value of the date field that opened the calendar, shown as the selected day. */
  value?: Date | string;
  /** The field's `type_calendar`, which determines the days that can be selected. */
  type?: string;
  /** Ignored. The calendar uses the earliest possible start of cover instead. */
  firstDate?: Date;
  /**
   * The last day that can be selected, if `type` is "date_start" or "between". A string has the format "DD-MM-YYYY".
   */
  lastDate?: Date | string;
  /**
   * `ref` of the date field. For the start of cover ("date_warranty"), the calendar shows the reason if cover can't
   * start today.
   */
  _ref?: string;
  non?: unknown;
  /** Called with the day as soon as the user taps it. */
  onPress: (day: Date) => void;
}

const WIDTH = windowWidth * 0.8;

/** Returns the reason why cover can't start today, in two lines. */
function footerText(reason: string, earliest: Date) {
  const [, hour] = /^over(\d+)$/.exec(reason) ?? [];
  const {message, description} = hour
    ? textWarning({type: 'over20', time: `${hour}.00`}, dateText(earliest))
    : textWarning({type: reason}, dateText(currentTime()));
  return `${message}\n ${description}`;
}

/** A calendar with Buddhist years and a page for each month. One tap picks a day. */
export function PagedCalendar({value, type, lastDate, _ref, onPress}: PagedCalendarProps) {
  const [earliest] = useState(() => calOverWarrantyNew());
  const [reason] = useState(() => footerWarranty());
  const [selectedDay, setSelectedDay] = useState(toDate(value) ?? earliest);
  const [date, setDate] = useState(selectedDay);
  const [view, setView] = useState<'day' | 'month' | 'year'>('day');
  const opacity = useRef(new Animated.Value(1)).current;

  const show = (next: typeof view) => {
    if (next === view) return;
    const fade = (toValue: number, duration: number) =>
      Animated.timing(opacity, {toValue, duration, useNativeDriver: false});
    fade(0, 50).start(() => {
      setView(next);
      Animated.sequence([Animated.delay(100), fade(1, 300)]).start();
    });
  };
  const goTo = (next: Date) => {
    setDate(next);
    show('day');
  };

  return (
    <View {...arrowKeyProps} style={styles.card}>
      <HeadCalendar date={date} onPress={(title) => show(title === 0 ? 'month' : 'year')} />
      <Animated.View style={{opacity}}>
        {view === 'month' && <MonthCalendar date={date} onChangeMonth={goTo} />}
        {view === 'year' && <YearCalendar date={date} onChangeYear={goTo} />}
        {view === 'day' && (
          <DayCalendar
            date={date}
            dateSelect={selectedDay}
            width={WIDTH}
            type={type}
            firstDate={earliest}
            lastDate={lastDate}
            onChangeMonth={setDate}
            onChangeDate={(day) => {
              setSelectedDay(day);
              setDate(day);
              onPress(day);
            }}
          />
        )}
      </Animated.View>
      <View style={styles.footer}>
        {reason && _ref === 'date_warranty' ? <Text style={styles.warning}>{footerText(reason, earliest)}</Text> : null}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {width: WIDTH, borderRadius: normalize(16), backgroundColor: '#fff', overflow: 'hidden'},
  footer: {minHeight: normalize(24), padding: normalize(6), backgroundColor: color.red_main},
  warning: {fontFamily: fontType.bold, fontSize: size.s14, color: '#fff', textAlign: 'center'},
});
