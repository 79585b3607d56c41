import {color} from '@/core/theme/color';

/** Colours of the calendar that `InputDateV2` and `DateFilterChip` open. */
export const calendarColors = {
  headerColor: color.red_solf,
  selectedDateBackgroundColor: color.red_solf,
  changeYearModalColor: color.red_solf,
  confirmButtonColor: color.red_solf,
  weekDaysColor: color.red_main,
};
