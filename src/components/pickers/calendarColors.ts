import {color} from '@/core/theme/color';

/** The colours in which the app's date fields and date filters open their calendar. */
export const calendarColors = {
  headerColor: color.red_solf,
  selectedDateBackgroundColor: color.red_solf,
  changeYearModalColor: color.red_solf,
  confirmButtonColor: color.red_solf,
  weekDaysColor: color.red_main,
};
