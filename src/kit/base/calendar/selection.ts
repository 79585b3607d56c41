export type CalendarMode = 'single' | 'range';

/**
 * The selected days at local midnight: `date` in single mode, `startDate` and `endDate` in range mode. Days that
 * aren't selected yet are `undefined`.
 */
export interface CalendarSelection {
  date?: Date;
  startDate?: Date;
  endDate?: Date;
}

export const startOfDay = (date: Date) => new Date(date.getFullYear(), date.getMonth(), date.getDate());

export function isDaySelected(
  mode: CalendarMode,
  {date, startDate, endDate = startDate}: CalendarSelection,
  day: Date,
) {
  const time = day.getTime();
  if (mode === 'single') return time === date?.getTime();
  return !!startDate && !!endDate && time >= startDate.getTime() && time <= endDate.getTime();
}

/**
 * Returns the selection after a tap on a day. In range mode, taps alternately select the start and the end. A tap on a
 * day before the start selects a new start instead of the end.
 */
export function selectDay(mode: CalendarMode, {startDate, endDate}: CalendarSelection, day: Date): CalendarSelection {
  if (mode === 'single') return {date: day};
  return !startDate || endDate || day < startDate ? {startDate: day} : {startDate, endDate: day};
}
