import type {TextStyle} from 'react-native';

/** Colours in the format "#RRGGBB", as the calendar appends an alpha value to make some of them fainter. */
export interface CalendarColors {
  backgroundColor: string;
  headerColor: string;
  headerTextColor: string;
  changeYearModalColor: string;
  weekDaysColor: string;
  dateTextColor: string;
  selectedDateTextColor: string;
  selectedDateBackgroundColor: string;
  confirmButtonColor: string;
}

export interface CalendarLook {
  colors: CalendarColors;
  /** Font family of the title, the weekdays, the buttons and the picked year. */
  fontFamily?: string;
  /** Style of the text that explains why a tapped day was rejected. */
  warning: TextStyle;
  /** Style of the text that explains why today can't be selected. */
  footer: TextStyle;
}
