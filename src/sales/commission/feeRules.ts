import {currentTime} from '@/core/clock';
import {weekOfYear} from '@/core/lib/dates/weeks';
import {searchJobs} from '@/core/lib/jobs/searchJobs';
import {parseSignedBaht, roundToSatang} from '@/core/lib/payment/figures';
import type {WeekChip} from '@/core/records/commission';
import type {OpenRecord} from '@/core/types/records';

/** Names of the fields that contain a row's fee and the week in which it is paid. */
export interface FeeFields {
  amount: string;
  /** Only set for lists that can be filtered by week. */
  week?: string;
}

/** Like `FeeFields`, but only allows the names of fields in `Row`. */
export type FeeFieldsOf<Row> = {[Field in keyof FeeFields]: keyof Row};

/** Index of the chip that shows the whole list: all weeks, or all insurance types. */
export const ALL_CHIP = 0;
/** Index of the chip for the current week, which the server sends after the chip for all weeks. */
const CURRENT_WEEK_CHIP = 1;

/** The current filters of a list of fees. */
export interface FeeChoice {
  /** Index of the selected chip. */
  chipIndex: number;
  /** The selected week; `undefined` for all weeks. */
  week?: WeekChip['value'];
  /** The search text. A search covers all weeks. */
  text?: string;
}

/** Returns the initial filters: the current week if the list has weeks, otherwise none. */
export const currentWeekOrAll = ({week}: FeeFields, now: Date = currentTime()): FeeChoice =>
  week ? {chipIndex: CURRENT_WEEK_CHIP, week: weekOfYear(now)} : {chipIndex: ALL_CHIP};

/** Returns the sum of the amounts in baht. Fees that were taken back are negative. */
const sumAmounts = (rows: readonly OpenRecord[], field: string) =>
  roundToSatang(rows.reduce((sum, row) => sum + parseSignedBaht(row[field]), 0));

/** Whether two week numbers are the same, even if one of them is a string. `false` if they are missing. */
const isSameWeek = (one: unknown, other: unknown) => Boolean(one) && Number(one) === Number(other);

/**
 * Returns the rows that match the filters, with the count and total for the card above them. In lists with weeks, the
 * card shows the figures of the selected week, even if a search finds rows of other weeks.
 */
export function selectFees<T extends OpenRecord>(rows: readonly T[], fields: FeeFields, {week, text}: FeeChoice) {
  const weekRows = week === undefined ? rows : rows.filter((row) => isSameWeek(row[fields.week ?? ''], week));
  const shown = text === undefined ? weekRows : searchJobs(rows, text, {codes: ['quo_num', 'type_insure'], names: []});
  const counted = fields.week ? weekRows : shown;
  return {shown, count: counted.length, total: sumAmounts(counted, fields.amount)};
}
