import {day} from '../clock';
import type {Account} from './account';
import {baht, beforeTax} from './money';
import {jobsOfMember, teamOf} from './team';
import {payDay, payWeek, yearOfWeek} from './weeks';
import type {World} from './world';

/** What a user earns with the sales of the people below them, in baht. */
export const feesOf = (world: World, {profile}: Account) =>
  teamOf(world.members, profile.cuscode)
    .flatMap(jobsOfMember)
    .map(({date_add, total, com_rank, ...job}, at) => {
      const date = payDay(date_add.slice(0, 10));
      return {
        ...job,
        ...(job.type_insure === 'ประกันรถ' && {type: ['1', '2+', '3+'][at % 3], repair_type: 'ซ่อมอู่'}),
        week_wait: payWeek(date_add.slice(0, 10)),
        year_wait: yearOfWeek(date),
        amount: beforeTax(total),
        amount_inc: total,
        com_total: com_rank,
        status: date < day() ? 'success' : at % 11 === 2 ? 'hold' : 'wait',
      };
    });

type Fee = ReturnType<typeof feesOf>[number];

export const isPaid = ({status}: Fee) => status === 'success';

export const totalOf = (fees: readonly Fee[]) => baht(fees.reduce((sum, {com_total}) => sum + com_total, 0));
