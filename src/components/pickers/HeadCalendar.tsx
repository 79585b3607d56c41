/*
 * Shows the month and the Buddhist year of `date` as two buttons above a calendar. A press only
 * reports which one was tapped, and switching the view is left to the parent. Without `onPress`,
 * the buttons stay visible but do nothing.
 */
import {Pressable, StyleSheet, View} from 'react-native';
import {getMonthInThailand} from '@/core/lib/dates/monthNames';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {calendarSize} from '@/kit/base/calendar/calendarSize';
import {Glyph} from '@/platform/Glyph';
import {Text} from '@/platform/Text';

interface HeadCalendarProps {
  date: Date;
  /** Called when the user presses the month (0) or the year (1). */
  onPress?: (title: 0 | 1) => void;
}

/** The heading of a calendar. Its month and year are buttons for selecting another month or year. */
export const HeadCalendar = ({date, onPress}: HeadCalendarProps) => {
  // Screen readers get `label` before the text, as in "เลือกปี 2567", because the visible text
  // alone doesn't say what the button does. The tests also find the buttons by this name.
  const title = (index: 0 | 1, text: string, label: string) => (
    <Pressable
      role="button"
      aria-label={`${label} ${text}`}
      onPress={() => onPress?.(index)}
      style={({pressed}) => [styles.title, pressed && styles.pressed]}
    >
      <Text style={styles.text}>{text}</Text>
      <Glyph set="Feather" name="chevron-down" size={calendarSize(16)} color="#fff" />
    </Pressable>
  );
  // The indexes must match the 0 and 1 that `onPress` documents. The year 2024 is shown as 2024 +
  // 543 = 2567.
  return (
    <View style={styles.band}>
      {title(0, getMonthInThailand(date.getMonth()) ?? '', 'เลือกเดือน')}
      {title(1, String(date.getFullYear() + 543), 'เลือกปี')}
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: calendarSize(10),
    paddingVertical: calendarSize(6),
    backgroundColor: color.red_main,
  },
  title: {flexDirection: 'row', alignItems: 'center', gap: calendarSize(4), padding: calendarSize(6)},
  pressed: {opacity: 0.6},
  text: {fontFamily: fontType.bold, fontSize: size.s24, color: '#fff'},
});
