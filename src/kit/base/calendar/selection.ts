export type CalendarMode = 'single' | 'range';

/** The chosen days, each at its local midnight: `date` alone, or a range that has no end yet. */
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

/** The selection after a day was tapped. A range begins anew when it is complete, or at an earlier day. */
export function selectDay(mode: CalendarMode, {startDate, endDate}: CalendarSelection, day: Date): CalendarSelection {
  if (mode === 'single') return {date: day};
  return !startDate || endDate || day < startDate ? {startDate: day} : {startDate, endDate: day};
}
