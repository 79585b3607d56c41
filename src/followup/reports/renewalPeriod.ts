import {currentTime} from '@/core/clock';
import {BUDDHIST_ERA, dateText} from '@/core/lib/dates/dates';
import {getFullMonthInEnglish} from '@/core/lib/dates/monthNames';
import type {RenewalSummary} from '@/core/records/renewal';
import type {FieldOption, FormField} from '@/core/types/form';

/** A month as its boxes show it, and its values: "MM" and a year in the Buddhist era. */
interface Period {
  month?: string;
  monthValue: string;
  year: string | number;
  yearValue: string | number;
}

export function thisMonth(now = currentTime()): Period {
  const year = now.getFullYear() + BUDDHIST_ERA;
  return {month: getFullMonthInEnglish(now.getMonth()), monthValue: dateText(now, 'MM'), year, yearValue: year};
}

/** The period after a choice in one of its boxes. */
export const withChoice = (period: Period, {ref}: FormField, {label, value}: FieldOption): Period => ({
  ...period,
  [`${ref}`]: label,
  [`${ref}Value`]: value,
});

/** "YYYY-MM", as the server is asked. */
export const dateFilter = ({monthValue, yearValue}: Period) => `${Number(yearValue) - BUDDHIST_ERA}-${monthValue}`;

/** How many in a hundred of a month's policies are renewed. */
export function renewedPercent({total_all, total_success}: Partial<RenewalSummary>): number {
  const percent = (100 * Number(total_success)) / Number(total_all);
  return Number.isFinite(percent) ? Math.min(Math.max(percent, 0), 100) : 0;
}
