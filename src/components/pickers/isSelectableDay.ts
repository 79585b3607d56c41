import {dateText} from '@/core/lib/dates/dates';

/** A last day can be a text: "DD-MM-YYYY". */
const dayOf = (day: Date | string) => (typeof day === 'string' ? day.split('-').reverse().join('-') : dateText(day));

/** Whether a field's kind of calendar (`type_calendar`) lets a day be picked. */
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
