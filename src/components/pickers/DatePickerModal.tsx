/*
 * Wraps the shared `Calendar` with a default look and a holiday check by the server. The caller's
 * props are spread first, so `checkDay` and `look` set here take precedence over props of the same
 * name.
 */
import {CHECK_HOLIDAY} from '@/core/net/endpoints';
import {POST} from '@/core/net/request';
import {color} from '@/core/theme/color';
import {fontType, size} from '@/core/theme/fonts';
import {Calendar, type CalendarProps} from '@/kit/base/calendar/Calendar';
import type {CalendarColors} from '@/kit/base/calendar/look';

interface DatePickerModalProps extends CalendarProps {
  /** Colours that replace the defaults. */
  colorOptions?: Partial<CalendarColors>;
}

const BLUE = '#4682E9';
/**
 * Has a value for every colour, so `colorOptions` may name just the ones that differ.
 */
const defaults: CalendarColors = {
  backgroundColor: '#ffffff',
  headerColor: BLUE,
  headerTextColor: '#ffffff',
  changeYearModalColor: BLUE,
  weekDaysColor: BLUE,
  dateTextColor: '#000000',
  selectedDateTextColor: '#ffffff',
  selectedDateBackgroundColor: BLUE,
  confirmButtonColor: BLUE,
};

const bold = {fontFamily: fontType.bold};
const warning = {...bold, fontSize: size.s16, color: color.red_solf};
const footer = {...bold, fontSize: size.s14, color: color.gray_input};

/**
 * The parameter's name becomes the key in the request body, so renaming it would change what the
 * server receives.
 */
const checkDay = (full_day: string) => POST(CHECK_HOLIDAY, {full_day});

/** The calendar of `InputDateV2` and `DateFilterChip`. The server may reject a tapped day, such as a holiday. */
export const DatePickerModal = ({colorOptions, ...props}: DatePickerModalProps) => (
  <Calendar
    {...props}
    checkDay={checkDay}
    look={{colors: {...defaults, ...colorOptions}, fontFamily: fontType.bold, warning, footer}}
  />
);

export default DatePickerModal;
