import {dateText} from '@/core/lib/dates/dates';

/** Converts a `Date` or a string "DD-MM-YYYY" to "YYYY-MM-DD". */
const dayOf = (day: Date | string) => (typeof day === 'string' ? day.split('-').reverse().join('-') : dateText(day));

/** Whether the user can select a day in a calendar of this type (the date field's `type_calendar`). */
export function isSelectableDay(day: Date, type: string | undefined, firstDate: Date, lastDate?: Date | string) {
  const isNotTooEarly = dateText(day) >= dateText(firstDate);
  const isNotTooLate = !lastDate || dateText(day) <= dayOf(lastDate);
  switch (type) {
    case 'date_start':
      return isNotTooLate;
    case 'date_end':
    case 'end_date':
      return isNotTooEarly;
    case 'between':
      return isNotTooEarly && isNotTooLate;
    default:
      return true;
  }
}
