import {day} from '../clock';
import type {Account} from './account';
import {beforeTax, sum} from './money';
import {jobsOfMember, teamOf} from './team';
import {payDay, payWeek, payYear} from './weeks';
import type {World} from './world';

/** Every ninth customer has given the policy back, and its fee is taken back, too. */
const signOf = (at: number) => (at % 9 === 5 ? -1 : 1);

/** What a user earns with the sales of the people below them, in baht. */
export function feesOf(world: World, {profile}: Account) {
  const all = teamOf(world.members, profile.cuscode)
    .flatMap(jobsOfMember)
    .filter(({date_add}) => date_add >= day(-90))
    .map(({date_add, total, com_rank, ...job}, at) => {
      const premium = total * signOf(at);
      return {
        ...job,
        ...(job.type_insure === 'ประกันรถ' && {type: ['1', '2+', '3+'][at % 3], repair_type: 'ซ่อมอู่'}),
        week_wait: payWeek(date_add),
        year_wait: payYear(date_add),
        amount: beforeTax(premium),
        amount_inc: premium,
        com_total: com_rank * signOf(at),
        status: payDay(date_add) < day() ? 'success' : at % 11 === 2 ? 'hold' : 'wait',
      };
    });
  const paid = all.filter(({status}) => status === 'success');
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
