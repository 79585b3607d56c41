/** A day in the grid of a month. */
export interface DayCell {
  /** Year of the displayed month, even for days of the previous and next month. */
  year: number;
  /** Index of the month: 0 is January of `year`, -1 the previous December, 12 the next January. */
  month: number;
  date: number;
  isCurrentMonth: boolean;
  disabled: boolean;
  holiday: boolean;
}

/** Returns the day of a cell as a `Date`, at midnight in local time. */
export const cellDate = ({year, month, date}: DayCell) => new Date(year, month, date);

/** Removes the leading zeros from dates, as required for the `holidays` of `monthGrid`. */
export const holidayKeys = (days: readonly string[]) => days.map((day) => day.split('-').map(Number).join('-'));

/**
 * Returns the days of a month, filled up to whole weeks from Sunday to Saturday. Days that start before `first` or
 * after `last` are disabled. `holidays` are dates without leading zeros, such as "2024-5-1".
 */
export function monthGrid(
  year: number,
  month: number,
  first?: number,
  last?: number,
  holidays: readonly string[] = [],
  marksHolidays = false,
): DayCell[] {
  const before = new Date(year, month, 1).getDay();
  const days = new Date(year, month + 1, 0).getDate();
  const weeks = Math.ceil((before + days) / 7);

  return Array.from({length: weeks * 7}, (_, index) => {
    const date = index - before + 1;
    const day = new Date(year, month, date);
    const isCurrentMonth = date >= 1 && date <= days;
    const neighbour = date < 1 ? month - 1 : month + 1;
    return {
      year,
      month: isCurrentMonth ? month : neighbour,
      date: day.getDate(),
      isCurrentMonth,
      disabled: (first !== undefined && day.getTime() < first) || (last !== undefined && day.getTime() > last),
      holiday: marksHolidays && isCurrentMonth && holidays.includes(`${year}-${month + 1}-${date}`),
    };
  });
}
