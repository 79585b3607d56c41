/** One key of a month's page. */
export interface DayCell {
  /** The year of the shown month, also on the days before and after it. */
  year: number;
  /** Counted from January of `year`: -1 is the December before, 12 the January after. */
  month: number;
  date: number;
  isCurrentMonth: boolean;
  disabled: boolean;
  holiday: boolean;
}

/** The day of a cell, at its local midnight. */
export const cellDate = ({year, month, date}: DayCell) => new Date(year, month, date);

/** The keys by which `monthGrid` knows holidays, from days with leading zeros. */
export const holidayKeys = (days: readonly string[]) => days.map((day) => day.split('-').map(Number).join('-'));

/**
 * The days of a month, filled up to whole weeks from Sunday to Saturday. Days whose midnight lies before `first` or
 * after `last` are disabled. `holidays` are keys without leading zeros, such as "2024-5-1".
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
