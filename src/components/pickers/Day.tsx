import {Pressable, StyleSheet, View} from 'react-native';
import {dateText} from '@/core/lib/dates/dates';
import {getMonthInThailand} from '@/core/lib/dates/monthNames';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {calendarSize} from '@/kit/base/calendar/calendarSize';
import {ariaCurrent} from '@/platform/ariaCurrent';
import {Text} from '@/platform/Text';

export const DAY_HEIGHT = calendarSize(48);

interface DayProps {
  day: Date;
  isChosen: boolean;
  isPickable: boolean;
  firstDate?: Date | string;
  lastDate?: Date | string;
  onPress: () => void;
}

/** Returns the label for the first or last day of a range. The only day of a one-day range has no label. */
function rangeLabel(isFirst: boolean, isLast: boolean) {
  if (isFirst === isLast) return '';
  return isFirst ? 'เริ่มต้น' : 'สิ้นสุด';
}

/**
 * A day in the paged calendar. The labels for the start and end of a range only appear if `firstDate` and `lastDate`
 * are strings ("DD-MM-YYYY").
 */
export function Day({day, isChosen, isPickable, firstDate, lastDate, onPress}: DayProps) {
  const text = dateText(day, 'DD-MM-YYYY');
  const label = rangeLabel(text === firstDate, text === lastDate);
  return (
    <Pressable
      role="button"
      aria-label={`${day.getDate()} ${getMonthInThailand(day.getMonth())} ${day.getFullYear() + 543}`}
      {...ariaCurrent(isChosen)}
      disabled={!isPickable}
      onPress={onPress}
      style={styles.key}
    >
      {({pressed}) => (
        <View style={[styles.face, pressed && styles.pressed, isChosen && styles.chosen]}>
          <Text style={[styles.number, {color: isPickable ? '#000' : color.place}, isChosen && styles.chosenNumber]}>
            {day.getDate()}
          </Text>
          {label ? <Text style={[styles.label, {color: isChosen ? '#fff' : '#000'}]}>{label}</Text> : null}
        </View>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  key: {height: DAY_HEIGHT, alignItems: 'center', justifyContent: 'center'},
  face: {
    width: calendarSize(40),
    height: calendarSize(40),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: calendarSize(20),
  },
  pressed: {backgroundColor: color.red_light},
  chosen: {backgroundColor: color.red_main},
  number: {fontSize: size.s20},
  chosenNumber: {fontFamily: fontType.bold, color: '#fff'},
  label: {position: 'absolute', bottom: 0, fontSize: size.s12},
});
