import type {TextStyle} from 'react-native';

/** Colours of six digits ("#RRGGBB"): the calendar makes fainter ones by adding an opacity. */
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
  /** The family of the title, the buttons and the year. */
  bold?: string;
  /** Tells why a tapped day was refused. */
  warning: TextStyle;
  /** Tells why today can't be chosen. */
  footer: TextStyle;
}
