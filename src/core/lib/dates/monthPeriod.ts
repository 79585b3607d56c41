import {currentTime} from '@/core/clock';
import {BUDDHIST_ERA, dateText} from '@/core/lib/dates/dates';
import {getFullMonthInEnglish} from '@/core/lib/dates/monthNames';
import type {FieldOption, FormField} from '@/core/types/form';

/**
 * The selected month of a report. `month` and `year` are the labels that are shown; `monthValue` ("MM") and `yearValue`
 * (in the Buddhist era) are the values of the selected options.
 */
export interface MonthPeriod {
  month?: string;
  monthValue: string;
  year: string | number;
  yearValue: string | number;
}

/** The options for the month and the year of a report. */
export interface PeriodChoices {
  data_month?: readonly FieldOption[];
  data_year?: readonly FieldOption[];
}

export function currentMonthAndYear(now = currentTime()): MonthPeriod {
  const year = now.getFullYear() + BUDDHIST_ERA;
  return {month: getFullMonthInEnglish(now.getMonth()), monthValue: dateText(now, 'MM'), year, yearValue: year};
}

/** Returns the period with its month or its year replaced by the selected option. */
export const withPickedPeriod = (period: MonthPeriod, {ref}: FormField, {label, value}: FieldOption): MonthPeriod => ({
  ...period,
  [`${ref}`]: label,
  [`${ref}Value`]: value,
});

/** Returns the period as "YYYY-MM" in the common era, the format for requests. */
export const periodFilter = ({monthValue, yearValue}: MonthPeriod) =>
  `${Number(yearValue) - BUDDHIST_ERA}-${monthValue}`;
