import {toList} from '@/core/forms/given';
import {BUDDHIST_ERA, dateText} from '@/core/lib/dates/dates';
import {getMonthInThailand} from '@/core/lib/dates/monthNames';
import type {PeriodChoices} from '@/core/lib/dates/monthPeriod';
import {parseSignedBaht} from '@/core/lib/payment/figures';
import type {MoneyValue} from '@/core/records/payment';
import type {BonusFigures} from '@/core/records/ranking';

// The bonus runs from August to December, since 2566.
const FIRST_MONTH = 8;
const FIRST_YEAR = 2566;
/** Of what a month has brought more than the same month a year before. */
const BONUS_PERCENT = 2;

const optionsFrom = (first: number, options: PeriodChoices['data_month']) =>
  toList(options).filter(({value}) => Number.parseInt(String(value), 10) >= first);

/** The months and years that have a bonus. */
export const bonusPeriods = ({data_month, data_year}: PeriodChoices): PeriodChoices => ({
  data_month: optionsFrom(FIRST_MONTH, data_month),
  data_year: optionsFrom(FIRST_YEAR, data_year),
});

/** Whole numbers leave no dust when they are subtracted. A sum that isn't known gives none. */
const toSatang = (sum: MoneyValue = null) =>
  sum === null || sum === '' ? Number.NaN : Math.round(parseSignedBaht(sum) * 100);

/** What is said of a month, in baht. A line without an amount isn't shown. */
interface MonthBonus {
  difference?: number;
  /** What has to be sold on top before there is a bonus. */
  shortfall?: number;
  bonus?: number;
}

/** Compares the sales of a month with those of the same month a year before. */
export function calculateBonus({SumCurData, SumOldData}: BonusFigures): MonthBonus {
  const current = toSatang(SumCurData);
  const before = toSatang(SumOldData);
  const growth = current - before;
  if (Number.isNaN(growth)) return {};
  if (growth < 0) return {shortfall: -growth / 100};

  const lines = growth > 0 ? {bonus: Math.round((growth * BONUS_PERCENT) / 100) / 100} : {shortfall: 0};
  const hasSalesInBoth = current !== 0 && before !== 0;
  return hasSalesInBoth ? {...lines, difference: growth / 100} : lines;
}

/** When the figures were looked at, as the foot of the page tells it. */
export const asOfText = (now: Date) =>
  `ข้อมูล ณ วันที่ ${now.getDate()} ${getMonthInThailand(now.getMonth())} ${now.getFullYear() + BUDDHIST_ERA} เวลา ${dateText(now, 'HH:mm')} น.`;
