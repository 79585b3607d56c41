import {useCallback, useMemo, useRef, useState} from 'react';
import {FlatList, type ListViewToken, StyleSheet, View} from 'react-native';
import {Blank} from '@/components/display/Blank';
import {currentTime} from '@/core/clock';
import {dateText} from '@/core/lib/dates/dates';
import {getFullMonthInEnglish} from '@/core/lib/dates/monthNames';
import type {CalendarEventItem} from '@/core/records/home';
import {normalize} from '@/core/scaling';
import {color} from '@/core/theme/color';
import {fontStyle} from '@/core/theme/fonts';
import {Text} from '@/platform/Text';
import {AgendaDay} from './AgendaDay';
import {groupEventsByDay, listDays, reachableMonths} from './agendaDays';
import {MonthCalendar} from './MonthCalendar';

interface AgendaProps {
  events: readonly CalendarEventItem[];
  /** Pass a stable function, as a new one re-renders all cards. */
  onPress: (event: CalendarEventItem) => void;
}

/** A calendar above a list of days. The selected day is at the top of the list. */
export function Agenda({events, onPress}: AgendaProps) {
  const [months] = useState(() => reachableMonths());
  const [firstDay, setFirstDay] = useState(() => {
    const now = currentTime();
    return new Date(now.getFullYear(), now.getMonth(), now.getDate());
  });
  const [selectionCount, setSelectionCount] = useState(0);
  /** The day at the top of the list, which is selected in the calendar. */
  const [selectedDay, setSelectedDay] = useState(firstDay);
  const eventsByDay = useMemo(() => groupEventsByDay(events), [events]);

  const days = useMemo(() => {
    const last = months[months.length - 1];
    return listDays(firstDay, new Date(last.getFullYear(), last.getMonth() + 1, 1));
  }, [firstDay, months]);

  // Keeps the previous `Date` if the day is the same, as a new object would cause a re-render.
  const showDay = useCallback(
    (day: Date) => setSelectedDay((before) => (dateText(before) === dateText(day) ? before : day)),
    [],
  );
  const selectDay = useCallback(
    (day: Date) => {
      if (day < months[0] || day > days[days.length - 1]) return;
      setFirstDay(day);
      setSelectionCount((count) => count + 1);
      showDay(day);
    },
    [months, days, showDay],
  );
  const hasEvents = useCallback((day: Date) => eventsByDay.has(dateText(day)), [eventsByDay]);
  const onScroll = useRef(({viewableItems: [top]}: {viewableItems: ListViewToken[]}) => {
    if (top) showDay(top.item);
  }).current;

  const title = `${getFullMonthInEnglish(selectedDay.getMonth())} ${selectedDay.getFullYear()}`;
  return (
    <>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.calendar}>
        <MonthCalendar months={months} selectedDay={selectedDay} onSelectDay={selectDay} hasEvents={hasEvents} />
      </View>
      <FlatList
        // Each selection remounts the list, so that it starts at its top even if the same day is selected again.
        key={selectionCount}
        data={days}
        keyExtractor={(day) => dateText(day)}
        renderItem={({item}) => <AgendaDay day={item} events={eventsByDay.get(dateText(item))} onPress={onPress} />}
        onViewableItemsChanged={onScroll}
        viewabilityConfig={viewability}
        initialNumToRender={12}
        ListFooterComponent={Blank}
        contentContainerStyle={styles.list}
        style={styles.days}
      />
    </>
  );
}

const viewability = {itemVisiblePercentThreshold: 60};

const styles = StyleSheet.create({
  title: {...fontStyle.Regular16, marginBottom: normalize(8), color: color.gray_input, textAlign: 'center'},
  calendar: {zIndex: 1, boxShadow: '0 3px 6px rgba(0, 0, 0, 0.06)'},
  days: {backgroundColor: color.bg},
  list: {paddingTop: normalize(8)},
});
