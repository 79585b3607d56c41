import {Calendar, type CalendarProps} from '@/kit/base/calendar/Calendar';
import type {CalendarColors} from '@/kit/base/calendar/look';
import {useTheme} from '../theme/KuvProvider';
import {useCoverStartCheck} from './useCoverStartCheck';

export interface CalendarModalProps extends CalendarProps {
  /** Overrides for individual colours. The colour of the header always comes from the theme. */
  colorOptions?: Partial<CalendarColors>;
  /** Whether Sundays and holidays can be selected like any other day. By default, the server checks each tapped day. */
  takesHolidays?: boolean;
}

const defaults = {
  backgroundColor: '#ffffff',
  headerTextColor: '#ffffff',
  changeYearModalColor: '#F14D51',
  weekDaysColor: '#F14D51',
  dateTextColor: '#000000',
  selectedDateTextColor: '#ffffff',
  selectedDateBackgroundColor: '#F14D51',
  confirmButtonColor: '#F14D51',
};

/** The calendar of the kit's date fields. */
export function CalendarModal({colorOptions, takesHolidays, ...props}: CalendarModalProps) {
  const {color, fontType, size} = useTheme();
  const checkDay = useCoverStartCheck();
  const bold = {fontFamily: fontType.bold};
  return (
    <Calendar
      {...props}
      checkDay={takesHolidays ? undefined : checkDay}
      look={{
        colors: {...defaults, ...colorOptions, headerColor: color.red_main},
        fontFamily: fontType.bold,
        warning: {...bold, fontSize: size.s16, color: color.red_main},
        footer: {...bold, fontSize: size.s14, color: color.gray_input},
      }}
    />
  );
}
