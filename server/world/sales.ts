import type {OpenRecord} from '@/core/types/records';
import {day} from '../clock';
import type {Account} from './account';
import {earningsOf} from './earnings';
import type {Job} from './job';
import {amountOf, baht} from './money';
import type {World} from './world';

/** Handed-in jobs of a user since a day. */
export const soldSince = (world: World, account: Account, since: string): Job[] =>
  world
    .jobsOf(account)
    .filter(({submitted, status, datestart}) => submitted && status !== 'un-active' && datestart >= since);

/** The same of a month, such as "2026-12". */
export const soldIn = (world: World, account: Account, month: string): Job[] =>
  soldSince(world, account, `${month}-01`).filter(({datestart}) => datestart.startsWith(month));

export const sum = (jobs: readonly OpenRecord[], key: string): number =>
  baht(jobs.reduce((total, job) => total + amountOf(job[key]), 0));

const totalOf = (earnings: ReturnType<typeof earningsOf>) =>
  baht(earnings.reduce((total, {show_price_com_count}) => total + show_price_com_count, 0));

/** What a user earned with jobs, paid and not yet paid. */
export function commissions(world: World, account: Account, filter?: string) {
  const all = soldSince(world, account, day(-400))
    // The reports name the line of risks more shortly than its jobs do.
    .filter(({type_insure}) => !filter || filter === 'ทั้งหมด' || type_insure.startsWith(filter))
    .flatMap(earningsOf);
  const paid = all.filter(({comcheck}) => comcheck === 'success');
  const open = all.filter(({comcheck}) => comcheck !== 'success');
  return {
    paid,
    open,
    summary: {
      amount_com: totalOf(all),
      amount_com_list: all.length,
      amount_paid: totalOf(paid),
      amount_paid_list: paid.length,
      amount_nopaid: totalOf(open),
      amount_nopaid_list: open.length,
    },
  };
}
