import {GET_DASHBOARD, GET_DASHBOARD_KVX, GET_DASHBOARD_SALE} from '@/core/net/endpoints';
import {day} from '../../clock';
import {get, type Route, type SignedCall} from '../../http/routes';
import {baht} from '../../world/money';
import {pointsOf} from '../../world/points';
import {commissions, soldSince, sum} from '../../world/sales';
import {teamOf} from '../../world/team';

const FEE = 0.02;

/** Fees for the sales of the people whom a user brought in. */
function referralFees({world, user}: SignedCall) {
  const team = teamOf(world.members, user.profile.cuscode);
  const fee = (from: number, to: number) => baht(team.slice(from, to).reduce((total, {sale}) => total + sale * FEE, 0));
  const paid = Math.ceil(team.length / 2);
  return {
    list: team.length,
    total_list: fee(0, team.length),
    pay_list: paid,
    total_pay: fee(0, paid),
    wait_list: team.length - paid,
    total_wait: fee(paid, team.length),
  };
}

const profileOf = ({user}: SignedCall) => {
  const {cuscode, name, rank_type, level} = user.profile;
  return {cuscode, name, rank_type, level};
};

/** Figures of the profile tab. */
export const dashboards: Route[] = [
  get(GET_DASHBOARD, (call) => {
    const {type_agent, user_adviser} = call.user.profile;
    return {
      profile: profileOf(call),
      com: referralFees(call),
      lucky: pointsOf(call.world, call.user.profile.cuscode),
      adviser: {cuscode: user_adviser, name: 'มานะ ตั้งใจ', rank_type: '4', n_rank: 'platinum', tel: '0830000099'},
      rank_btn: type_agent === 'sell',
      btn_change_mem: type_agent === 'sell',
      shared_web: type_agent === 'sell',
      shared_ads: type_agent !== 'buy',
    };
  }),
  get(GET_DASHBOARD_SALE, (call) => {
    const {world, user} = call;
    const sold = soldSince(world, user, day(-90));
    const byInstallments = sold.filter(({installments}) => installments).length;
    return {
      profile: profileOf(call),
      members: {
        sale: sum(sold, 'amount_inc_prb'),
        total_members: teamOf(world.members, user.profile.cuscode).length,
        per_ins: sold.length ? Math.round((byInstallments / sold.length) * 100) : 0,
      },
    };
  }),
  get(GET_DASHBOARD_KVX, (call) => {
    const sold = soldSince(call.world, call.user, day(-30));
    const {summary} = commissions(call.world, call.user);
    return {
      profile: profileOf(call),
      kvx_com: {
        sale: sum(sold, 'amount_inc_prb'),
        total_sale_list: sold.length,
        total_com: summary.amount_com,
        per_com: 3,
        total_comcheer: baht(sum(sold, 'amount') * 0.01),
        total_list: sold.length,
      },
    };
  }),
];
