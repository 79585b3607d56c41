import {type StyleProp, StyleSheet, type TextStyle} from 'react-native';
import {currentTime} from '@/core/clock';
import type {HolidayText} from '@/core/lib/dates/coverDates';
import {dateText} from '@/core/lib/dates/dates';
import {textWarning} from '@/core/lib/dates/holidayCheck';
import {Text} from '@/platform/Text';
import {calendarSize} from './calendarSize';

interface FooterCalendarProps {
  /** The server's reason why cover can't start today. */
  over: HolidayText;
  /**
   * The calendar's initial date. If today's deadline has passed (`over.type` is "over20"), the text names it as the
   * first possible day of cover.
   */
  firstDate: Date;
  style?: StyleProp<TextStyle>;
}

/** A text that explains why today can't be selected. */
export function FooterCalendar({over, firstDate, style}: FooterCalendarProps) {
  const {message, description} = textWarning(over, dateText(over.type === 'over20' ? firstDate : currentTime()));
  return <Text style={[styles.text, style]}>{`${message}\n ${description}`}</Text>;
}

const styles = StyleSheet.create({
  text: {paddingTop: calendarSize(10), paddingHorizontal: calendarSize(12), textAlign: 'center'},
});
