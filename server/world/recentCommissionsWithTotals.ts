import type {CommissionRow, CommissionSummary, LifeCommissionCycle} from '@/core/records/commission';
import {day} from '../clock';
import type {Account} from './account';
import type {Job} from './job';
import {view} from './jobView';
import {amountOf, baht, sum} from './money';
import {ofLine, soldSince} from './sales';
import {dueWeek, payDay, payWeek} from './weeks';
import type {World} from './world';

/**
 * Returns the commission payments for a life policy that is paid by instalments, one for each instalment. Returns an
 * empty array for all other policies.
 */
export function commissionCycles(job: Job): LifeCommissionCycle[] {
  if (job.flow !== 'LIFE') return [];
  const {show_com_ins, distax, show_price_com_count} = view(job);
  const rows = job.installments ?? [];
  const part = (amount: number) => baht(amount / rows.length);
  return rows.map(
    ({index, date, status}): LifeCommissionCycle => ({
      count: index,
      week: payWeek(date),
      date_pay: status === 'success' ? payDay(date) : '',
      show_com_ins: part(amountOf(show_com_ins)),
      distax: part(amountOf(distax)),
      show_com_total: part(amountOf(show_price_com_count)),
      comcheck: status === 'success' ? 'success' : 'wait',
    }),
  );
}

/** A row of the commission reports, with the fields by which the reports are filtered. */
export interface Earning extends CommissionRow {
  datestart: string;
  comcheck?: string;
}

/** Returns the commission payments for a job, both paid and pending. */
function earningsOf(job: Job): Earning[] {
  const cycles = commissionCycles(job);
  const whole: Earning = {
    ...view(job),
    number_car: job.number_car ?? '',
    pay_period: job.pay_period ?? '',
    per_rank: 2,
  };
  if (!cycles.length) {
    const isPaid = whole.comcheck === 'success';
    const weeknum = isPaid ? payWeek(job.datestart) : dueWeek(job.datestart);
    const date_pay = isPaid ? payDay(job.datestart) : '';
    return [{...whole, next_count: null, weeknum, status: whole.comcheck, date_pay}];
  }
  return cycles.map(
    ({show_com_total, week, ...cycle}): Earning => ({
      ...whole,
      ...cycle,
      next_count: cycle.count,
      show_price_com_count: show_com_total,
      weeknum: week,
      status: cycle.comcheck,
    }),
  );
}

/** Returns the total of several commissions, in baht. */
export const earned = (earnings: readonly Earning[]) => sum(earnings, 'show_price_com_count');

/** Returns a user's commissions on the sales of the last 400 days, both paid and unpaid, with their totals. */
export function recentCommissionsWithTotals(world: World, account: Account, filter?: string) {
  const all = soldSince(world, account, day(-400)).filter(ofLine(filter)).flatMap(earningsOf);
  const paid = all.filter(({comcheck}) => comcheck === 'success');
  const open = all.filter(({comcheck}) => comcheck !== 'success');
  const summary: CommissionSummary = {
    amount_com: earned(all),
    amount_com_list: all.length,
    amount_paid: earned(paid),
    amount_paid_list: paid.length,
    amount_nopaid: earned(open),
    amount_nopaid_list: open.length,
  };
  return {paid, open, summary};
}
