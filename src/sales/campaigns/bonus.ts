import {toList} from '@/core/forms/given';
import {BUDDHIST_ERA, dateText} from '@/core/lib/dates/dates';
import {getMonthInThailand} from '@/core/lib/dates/monthNames';
import type {PeriodChoices} from '@/core/lib/dates/monthPeriod';
import {parseSignedBaht} from '@/core/lib/payment/figures';
import type {MoneyValue} from '@/core/records/payment';
import type {BonusFigures} from '@/core/records/ranking';

// There is a bonus for August to December of each year since 2566 (Buddhist era).
const FIRST_MONTH = 8;
const FIRST_YEAR = 2566;
/** The bonus as a percentage of the increase in sales over the same month of the previous year. */
const BONUS_PERCENT = 2;

const optionsFrom = (first: number, options: PeriodChoices['data_month']) =>
  toList(options).filter(({value}) => Number.parseInt(String(value), 10) >= first);

/** Returns the months and years in which there is a bonus. */
export const filterBonusPeriods = ({data_month, data_year}: PeriodChoices): PeriodChoices => ({
  data_month: optionsFrom(FIRST_MONTH, data_month),
  data_year: optionsFrom(FIRST_YEAR, data_year),
});

/**
 * Converts baht to satang, because integers can be subtracted without rounding errors. Returns `NaN` if the sum is
 * unknown.
 */
const toSatang = (sum: MoneyValue = null) =>
  sum === null || sum === '' ? Number.NaN : Math.round(parseSignedBaht(sum) * 100);

/** Figures about the bonus for a month, in baht. Missing ones aren't shown. */
interface MonthBonus {
  difference?: number;
  /** Additional sales needed to match the same month of the previous year. */
  shortfall?: number;
  bonus?: number;
}

/** Calculates the bonus for a month from its sales and those of the same month in the previous year. */
export function calculateBonus({SumCurData, SumOldData}: BonusFigures): MonthBonus {
  const current = toSatang(SumCurData);
  const previous = toSatang(SumOldData);
  const growth = current - previous;
  if (Number.isNaN(growth)) return {};
  if (growth < 0) return {shortfall: -growth / 100};

  const result = growth > 0 ? {bonus: Math.round((growth * BONUS_PERCENT) / 100) / 100} : {shortfall: 0};
  const hasSalesInBoth = current !== 0 && previous !== 0;
  return hasSalesInBoth ? {...result, difference: growth / 100} : result;
}

/** Returns the text below the figures, with their date and time. */
export const asOfText = (now: Date) =>
  `ข้อมูล ณ วันที่ ${now.getDate()} ${getMonthInThailand(now.getMonth())} ${now.getFullYear() + BUDDHIST_ERA} เวลา ${dateText(now, 'HH:mm')} น.`;
