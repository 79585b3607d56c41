import {GET_COM_ALL, GET_COM_PAY, GET_COM_WAIT, GET_FILTER_COM} from '@/core/net/endpoints';
import {now} from '../../clock';
import {get, type Route, type SignedCall} from '../../http/routes';
import {baht} from '../../world/money';
import {teamOf} from '../../world/team';
import {weekOf} from '../../world/weeks';
import {weekChips} from '../report/commissions';

/** Fees for the sales of a user's people; the first half was paid. */
function fees({world, user}: SignedCall) {
  const team = teamOf(world.members, user.profile.cuscode);
  return team.map(({cuscode, sale}, index) => ({
    quo_num: `${cuscode}-${index + 1}`,
    type_insure: index % 4 === 3 ? 'ประกันอุบัติเหตุส่วนบุคคล' : 'ประกันรถ',
    type: '1',
    repair_type: 'ซ่อมอู่',
    week_wait: weekOf() + (index % 3),
    year_wait: now().getFullYear(),
    amount: sale,
    amount_inc: baht(sale * 1.0743),
    per_invite: 1,
    per_rank: 1,
    com_total: baht(sale * 0.02),
    isGovernmentOfficer: 0,
    status: index < Math.ceil(team.length / 2) ? 'success' : 'wait',
  }));
}

export const feeLists: Route[] = [
  get(GET_COM_ALL, fees),
  get(GET_COM_PAY, (call) => fees(call).filter(({status}) => status === 'success')),
  get(GET_COM_WAIT, (call) => fees(call).filter(({status}) => status === 'wait')),
  get(GET_FILTER_COM, () => weekChips()),
];
