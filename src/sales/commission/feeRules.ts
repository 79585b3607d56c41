import {currentTime} from '@/core/clock';
import {weekOfYear} from '@/core/lib/dates/weeks';
import {searchJobs} from '@/core/lib/jobs/searchJobs';
import {parseSignedBaht, roundToSatang} from '@/core/lib/payment/figures';
import type {WeekChip} from '@/core/records/commission';
import type {OpenRecord} from '@/core/types/records';

/** In which fields the rows of a list hold what is asked of them. */
export interface FeeFields {
  amount: string;
  /** The week of the payment, in a list that is read week by week. */
  week?: string;
}

/** The same where the rows are known. */
export type FeeFieldsOf<Row> = {[Field in keyof FeeFields]: keyof Row};

/** Index of the chip that leaves the list whole: all weeks, or all types of insurance. */
export const ALL_CHIP = 0;
/** Index of the current week among the server's chips. */
const CURRENT_WEEK_CHIP = 1;

/** What the user has chosen of a list. */
export interface FeeChoice {
  /** The position of the chosen chip. */
  chipIndex: number;
  /** The week that is shown; all of them without one. */
  week?: WeekChip['value'];
  /** The text that is searched for, in all weeks. */
  text?: string;
}

/** Returns what a list opens with: the current week where it has weeks, otherwise everything. */
export const initialFeeChoice = ({week}: FeeFields, now: Date = currentTime()): FeeChoice =>
  week ? {chipIndex: CURRENT_WEEK_CHIP, week: weekOfYear(now)} : {chipIndex: ALL_CHIP};

/** What the rows add up to, in baht. Fees that are taken back count against the others. */
const sumAmounts = (rows: readonly OpenRecord[], field: string) =>
  roundToSatang(rows.reduce((sum, row) => sum + parseSignedBaht(row[field]), 0));

/** Servers write weeks as numbers and as texts. A row without one belongs to none. */
const isSameWeek = (one: unknown, other: unknown) => Boolean(one) && Number(one) === Number(other);

/** The rows that a choice leaves, and what the card above them counts: in a list of weeks, always the whole week. */
export function selectFees<T extends OpenRecord>(rows: readonly T[], fields: FeeFields, {week, text}: FeeChoice) {
  const ofWeek = week === undefined ? rows : rows.filter((row) => isSameWeek(row[fields.week ?? ''], week));
  const shown = text === undefined ? ofWeek : searchJobs(rows, text, {codes: ['quo_num', 'type_insure'], names: []});
  const counted = fields.week ? ofWeek : shown;
  return {shown, count: counted.length, total: sumAmounts(counted, fields.amount)};
}
