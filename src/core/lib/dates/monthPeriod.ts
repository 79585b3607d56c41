import {currentTime} from '@/core/clock';
import {BUDDHIST_ERA, dateText} from '@/core/lib/dates/dates';
import {getFullMonthInEnglish} from '@/core/lib/dates/monthNames';
import type {FieldOption, FormField} from '@/core/types/form';

/** A month as the boxes of a report show it, and its values: "MM" and a year in the Buddhist era. */
export interface MonthPeriod {
  month?: string;
  monthValue: string;
  year: string | number;
  yearValue: string | number;
}

/** What can be chosen in the two boxes. */
export interface PeriodChoices {
  data_month?: readonly FieldOption[];
  data_year?: readonly FieldOption[];
}

export function currentMonthPeriod(now = currentTime()): MonthPeriod {
  const year = now.getFullYear() + BUDDHIST_ERA;
  return {month: getFullMonthInEnglish(now.getMonth()), monthValue: dateText(now, 'MM'), year, yearValue: year};
}

/** The period after a choice in one of its boxes. */
export const withPickedPeriod = (period: MonthPeriod, {ref}: FormField, {label, value}: FieldOption): MonthPeriod => ({
  ...period,
  [`${ref}`]: label,
  [`${ref}Value`]: value,
});

/** "YYYY-MM", as the server is asked. */
export const periodFilter = ({monthValue, yearValue}: MonthPeriod) =>
  `${Number(yearValue) - BUDDHIST_ERA}-${monthValue}`;
