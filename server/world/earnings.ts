/*
 * Splits a job's commission into rows, one for each payment that earns it. `earningsOf` starts
 * from the job's whole commission and asks `commissionCycles` for its instalments; without any,
 * the job becomes a single row.
 */
import type {Installment} from './installments';
import type {Job} from './job';
import {view} from './jobView';
import {baht} from './money';
import {dueWeek, payDay, payWeek} from './weeks';

/** A life policy that is paid by instalments earns with each of them. */
export function commissionCycles(job: Job) {
  if (job.flow !== 'LIFE') return [];
  const {show_com_ins, distax, show_price_com_count} = view(job);
  const rows: readonly Installment[] = job.installments ?? [];
  // Each instalment earns an equal share: 1,200 over 12 rows is 100 each. This runs only inside
  // `map`, so an empty list never causes a division by zero.
  const part = (amount: number) => baht(amount / rows.length);
  return rows.map(({index, date, status}) => ({
    count: index,
    week: payWeek(date),
    date_pay: status === 'success' ? payDay(date) : '',
    show_com_ins: part(show_com_ins),
    distax: part(distax),
    show_com_total: part(show_price_com_count),
    comcheck: status === 'success' ? 'success' : 'wait',
  }));
}

/** What a job has earned and will earn, payment by payment. */
export function earningsOf(job: Job) {
  const cycles = commissionCycles(job);
  const whole = {
    ...view(job),
    number_car: job.number_car ?? '',
    pay_period: job.pay_period ?? '',
    per_rank: 2,
  };
  if (!cycles.length) {
    const weeknum = whole.comcheck === 'success' ? payWeek(job.datestart) : dueWeek(job.datestart);
    return [{...whole, next_count: null, weeknum, status: whole.comcheck, date_pay: job.com_paid ?? ''}];
  }
  // `cycle` is spread after `whole`, so that the shares and dates of the instalment replace the
  // amounts of the whole job.
  return cycles.map(({show_com_total, week, ...cycle}) => ({
    ...whole,
    ...cycle,
    next_count: cycle.count,
    show_price_com_count: show_com_total,
    weeknum: week,
    status: cycle.comcheck,
  }));
}
