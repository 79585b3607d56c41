/*
 * Renders one row of the agenda list, with the weekday and date on the left and the day's events
 * on the right. The row is memoized, so it is skipped while the list scrolls as long as `Agenda`
 * passes the same `Date`, event array and handler.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {PADDING} from '@/components/layout';
import {isToday} from '@/core/lib/dates/dates';
import type {CalendarEventItem} from '@/core/records/home';
import {normalize} from '@/core/scaling';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {ACCENT_COLOR, FAINT_COLOR, WEEK_DAYS} from './calendarStyle';
import {EventCard} from './EventCard';

interface AgendaDayProps {
  day: Date;
  /**
   * Must be `undefined` for a day without events, as an empty array would show neither cards nor
   * the line. The map from `groupEventsByDay` has no entry for such a day.
   */
  events?: readonly CalendarEventItem[];
  /**
   * Passed on to the memoized cards, so it should stay the same function between renders.
   */
  onPress: (event: CalendarEventItem) => void;
}

/** A day in the list below the calendar, with its events or a thin line if there are none. */
export const AgendaDay = memo(({day, events, onPress}: AgendaDayProps) => {
  const tint = {color: isToday(day) ? ACCENT_COLOR : FAINT_COLOR};
  return (
    <View style={styles.row}>
      <View style={styles.day}>
        <Text style={[styles.number, tint]}>{day.getDate()}</Text>
        <Text style={[styles.name, tint]}>{WEEK_DAYS[day.getDay()]}</Text>
      </View>
      <View style={styles.events}>
        {events ? (
          events.map((event, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: events have no id, and their cards have no state
            <EventCard key={index} event={event} onPress={onPress} />
          ))
        ) : (
          <View style={styles.line} />
        )}
      </View>
    </View>
  );
});

/**
 * The fixed width of `day` aligns the cards of all rows, and `events` centres the thin line
 * vertically beside the date.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingHorizontal: PADDING, paddingVertical: normalize(8)},
  day: {width: normalize(52), alignItems: 'center'},
  number: {...fontStyle.Medium22, lineHeight: normalize(26)},
  name: {...fontStyle.Regular12},
  events: {flex: 1, justifyContent: 'center', gap: normalize(8)},
  line: {height: 1, backgroundColor: '#e6eaee'},
});
