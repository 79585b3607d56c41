import {Pressable, StyleSheet, View} from 'react-native';
import {getMonthInThailand} from '@/core/lib/dates/monthNames';
import {ariaPresent} from '@/platform/ariaPresent';
import {Text} from '@/platform/Text';
import {fitted} from './fitted';
import type {CalendarColors} from './look';
import {type DayCell, dayOf} from './monthGrid';

export const KEY_HEIGHT = fitted(44);

interface DayKeyProps {
  cell: DayCell;
  isChosen: boolean;
  /** The server hasn't answered yet whether the day may be chosen. */
  isAsked: boolean;
  colors: CalendarColors;
  textHoliday: string;
  onPress: (day: Date) => void;
}

/** One day of the month's page. The days before and after the month are faint. */
export function DayKey({cell, isChosen, isAsked, colors, textHoliday, onPress}: DayKeyProps) {
  const {disabled, isCurrentMonth, holiday, date} = cell;
  const day = dayOf(cell);
  const chosen = isChosen && !disabled;
  const faint = isCurrentMonth ? '' : '22';
  const text = {
    color: !chosen
      ? colors.dateTextColor + (disabled ? faint || '55' : faint)
      : isCurrentMonth
        ? colors.selectedDateTextColor
        : colors.selectedDateBackgroundColor,
  };
  return (
    <Pressable
      role="button"
      aria-label={`${day.getDate()} ${getMonthInThailand(day.getMonth())} ${day.getFullYear()}`}
      {...ariaPresent(chosen)}
      aria-busy={isAsked}
      disabled={disabled}
      onPress={() => onPress(day)}
      style={styles.key}
    >
      {({pressed}) => (
        <View
          style={[
            styles.face,
            {
              backgroundColor: chosen ? colors.selectedDateBackgroundColor + faint : colors.backgroundColor,
              borderColor: isAsked || pressed ? colors.selectedDateBackgroundColor : 'transparent',
            },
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
  key: {width: `${100 / 7}%`, height: KEY_HEIGHT, padding: 1},
  face: {flex: 1, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: fitted(10)},
  number: {fontSize: fitted(20)},
  // The numbers of a week stay on one line.
  holiday: {position: 'absolute', bottom: 0, fontSize: fitted(12)},
});
