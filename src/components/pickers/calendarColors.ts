import {color} from '@/core/theme/color';

/** The calendar colours of the app's date fields and date filters. */
export const calendarColors = {
  headerColor: color.red_solf,
  selectedDateBackgroundColor: color.red_solf,
  changeYearModalColor: color.red_solf,
  confirmButtonColor: color.red_solf,
  weekDaysColor: color.red_main,
};
