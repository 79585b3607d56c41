import {now} from '../clock';
import type {Account} from './account';
import {baht, beforeTax} from './money';
import {teamOf} from './team';
import {weekOf} from './weeks';
import type {World} from './world';

/** The jobs of each member: their share of the member's sales, and the weeks until their fee is paid. */
const jobs = [
  {share: 0.32, ahead: -6},
  {share: 0.22, ahead: -3},
  {share: 0.2, ahead: 0},
  {share: 0.16, ahead: 0},
  {share: 0.1, ahead: 1},
];
const lines = ['ประกันรถ', 'ประกันรถ', 'ประกันบ้าน', 'ประกันอุบัติเหตุส่วนบุคคล', 'ประกันรถ', 'ประกันการเดินทาง', 'ประกันสุขภาพ'];

/** Every ninth customer has given the policy back, and its fee is taken back, too. */
const isReturned = (at: number) => at % 9 === 5;

/** What a user earns with the sales of the people below them, in baht. */
export const feesOf = (world: World, {profile}: Account) =>
  teamOf(world.members, profile.cuscode)
    .flatMap((member) => jobs.map((job, index) => ({...job, member, index})))
    .map(({member: {cuscode, sale}, share, ahead, index}, at) => {
      const premium = baht(sale * share) * (isReturned(at) ? -1 : 1);
      const type_insure = lines[at % lines.length];
      const isDone = ahead < 0;
      const week = weekOf(ahead + (isDone ? 0 : at % 2));
      // Weeks count anew with each year.
      const years = isDone ? -Number(week > weekOf()) : Number(week < weekOf());
      return {
        quo_num: `${cuscode}-${index + 1}`,
        type_insure,
        ...(type_insure === 'ประกันรถ' && {type: ['1', '2+', '3+'][at % 3], repair_type: 'ซ่อมอู่'}),
        week_wait: week,
        year_wait: now().getFullYear() + years,
        amount: beforeTax(premium),
        amount_inc: premium,
        per_invite: 3,
        per_rank: 2,
        com_total: baht(premium * 0.05),
        isGovernmentOfficer: at % 13 === 4 ? 1 : 0,
        status: isDone ? 'success' : at % 11 === 2 ? 'hold' : 'wait',
      };
    });

type Fee = ReturnType<typeof feesOf>[number];

export const isPaid = ({status}: Fee) => status === 'success';

export const totalOf = (fees: readonly Fee[]) => baht(fees.reduce((sum, {com_total}) => sum + com_total, 0));
