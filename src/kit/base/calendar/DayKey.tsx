import {Pressable, StyleSheet, View} from 'react-native';
import {getMonthInThailand} from '@/core/lib/dates/monthNames';
import {columnWidth} from '@/core/scaling';
import {ariaCurrent} from '@/platform/ariaCurrent';
import {Text} from '@/platform/Text';
import {calendarSize} from './calendarSize';
import type {CalendarColors} from './look';
import {cellDate, type DayCell} from './monthGrid';

export const KEY_HEIGHT = calendarSize(44);

interface DayKeyProps {
  cell: DayCell;
  isSelected: boolean;
  /** Whether the server is still checking if the day can be selected. */
  isBeingChecked: boolean;
  colors: CalendarColors;
  textHoliday: string;
  onPress: (day: Date) => void;
}

/** Alpha values that are appended to "#RRGGBB" colours to make them fainter. */
const OTHER_MONTH = '22';
const DISABLED = '55';

/**
 * Returns the colour of a day's number. If the day is selected, the number has to contrast with the day's background.
 */
function textColor({disabled, isCurrentMonth}: DayCell, isSelected: boolean, colors: CalendarColors) {
  if (isSelected) return isCurrentMonth ? colors.selectedDateTextColor : colors.selectedDateBackgroundColor;
  if (!isCurrentMonth) return colors.dateTextColor + OTHER_MONTH;
  return disabled ? colors.dateTextColor + DISABLED : colors.dateTextColor;
}

/** A day in the calendar. Days of the previous and next month are faint. */
export function DayKey({cell, isSelected, isBeingChecked, colors, textHoliday, onPress}: DayKeyProps) {
  const {disabled, isCurrentMonth, holiday, date} = cell;
  const day = cellDate(cell);
  const text = {color: textColor(cell, isSelected, colors)};
  const fill = colors.selectedDateBackgroundColor;
  return (
    <Pressable
      role="button"
      aria-label={`${day.getDate()} ${getMonthInThailand(day.getMonth())} ${day.getFullYear()}`}
      {...ariaCurrent(isSelected)}
      aria-busy={isBeingChecked}
      disabled={disabled}
      onPress={() => onPress(day)}
      style={styles.key}
    >
      {({pressed}) => (
        <View
          style={[
            styles.face,
            {
              backgroundColor: colors.backgroundColor,
              borderColor: isBeingChecked || pressed ? fill : 'transparent',
            },
            isSelected && {backgroundColor: isCurrentMonth ? fill : fill + OTHER_MONTH},
          ]}
        >
          <Text style={[styles.number, text]}>{date}</Text>
          {holiday && (
            <Text numberOfLines={1} style={[styles.holiday, text]}>
              {textHoliday}
            </Text>
          )}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  key: {width: columnWidth(7), height: KEY_HEIGHT, padding: 1},
  face: {flex: 1, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: calendarSize(10)},
  number: {fontSize: calendarSize(20)},
  // Positioned absolutely, so that the dates of a week stay aligned.
  holiday: {position: 'absolute', bottom: 0, fontSize: calendarSize(12)},
});
