import type {OpenRecord} from '@/core/types/records';
import {day} from '../clock';
import type {Account} from './account';
import type {Job} from './job';
import {view} from './jobView';
import {amountOf, baht} from './money';
import type {World} from './world';

/** Handed-in jobs of a user since a day. */
export const soldSince = (world: World, account: Account, since: string): Job[] =>
  world
    .jobsOf(account)
    .filter(({submitted, status, datestart}) => submitted && status !== 'un-active' && datestart >= since);

export const sum = (jobs: readonly OpenRecord[], key: string): number =>
  baht(jobs.reduce((total, job) => total + amountOf(job[key]), 0));

const commissionOf = (jobs: readonly Job[]) =>
  baht(jobs.reduce((total, job) => total + view(job).show_price_com_count, 0));

/** What a user earned with jobs, paid and not yet paid. */
export function commissions(world: World, account: Account, filter?: string) {
  const jobs = soldSince(world, account, day(-400)).filter(
    // The reports name the line of risks more shortly than its jobs do.
    ({type_insure}) => !filter || filter === 'ทั้งหมด' || type_insure.startsWith(filter),
  );
  const paid = jobs.filter(({comcheck}) => comcheck === 'success');
  const open = jobs.filter(({comcheck}) => comcheck !== 'success');
  return {
    paid,
    open,
    summary: {
      amount_com: commissionOf(jobs),
      amount_com_list: jobs.length,
      amount_paid: commissionOf(paid),
      amount_paid_list: paid.length,
      amount_nopaid: commissionOf(open),
      amount_nopaid_list: open.length,
    },
  };
}
