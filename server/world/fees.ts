/*
 * Derives a user's fees from the sales of the recruits below them, both direct and indirect. Each
 * sale becomes a row whose status depends on its pay day, and the rows are then split into paid
 * and waiting ones, with totals for each group.
 */
import type {ReferralCommissionRow, ReferralCommissionSummary} from '@/core/records/commission';
import {day} from '../clock';
import type {Account} from './account';
import {beforeTax, sum} from './money';
import {directAndIndirectRecruits, jobsOfMember} from './team';
import {payDay, payWeek, yearOfWeek} from './weeks';
import type {World} from './world';

interface Fees extends Record<'all' | 'paid' | 'waiting', ReferralCommissionRow[]> {
  summary: ReferralCommissionSummary;
}

/** Returns the fees that a user earns from the sales of their team, with the totals in baht. */
export function feesFromTeamSales(world: World, {profile}: Account): Fees {
  const all = directAndIndirectRecruits(world.members, profile.cuscode)
    .flatMap(jobsOfMember)
    .map(({date_add, total, com_rank, ...job}, at): ReferralCommissionRow => {
      const date = payDay(date_add.slice(0, 10));
      // The position in the combined list varies the sample data: rows 2, 13, 24 and so on are on
      // hold while unpaid.
      const unpaidStatus = at % 11 === 2 ? 'hold' : 'wait';
      const motorCover: Partial<ReferralCommissionRow> = {type: ['1', '2+', '3+'][at % 3], repair_type: 'ซ่อมอู่'};
      return {
        ...job,
        ...(job.type_insure === 'ประกันรถ' && motorCover),
        week_wait: payWeek(date_add.slice(0, 10)),
        year_wait: yearOfWeek(date),
        amount: beforeTax(total),
        amount_inc: total,
        com_total: com_rank,
        status: date < day() ? 'success' : unpaidStatus,
      };
    });
  const paid = all.filter(({status}) => status === 'success');
  // Rows on hold count as waiting too, so the two groups together always make up `all`.
  const waiting = all.filter(({status}) => status !== 'success');
  return {
    all,
    paid,
    waiting,
    summary: {
      list: all.length,
      total_list: sum(all, 'com_total'),
      pay_list: paid.length,
      total_pay: sum(paid, 'com_total'),
      wait_list: waiting.length,
      total_wait: sum(waiting, 'com_total'),
    },
  };
}
