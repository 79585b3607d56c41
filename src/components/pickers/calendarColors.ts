import {color} from '@/core/theme/color';

/** The calendar colours of `InputDateV2` and of the date filters. */
export const calendarColors = {
  headerColor: color.red_solf,
  selectedDateBackgroundColor: color.red_solf,
  changeYearModalColor: color.red_solf,
  confirmButtonColor: color.red_solf,
  weekDaysColor: color.red_main,
};
