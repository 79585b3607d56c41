/*
 * Gathers the figures for three dashboards: the user's overview, the sales of a team leader and
 * the results of tele-sales staff. The handlers store nothing. They compute the figures from the
 * world's sales, members and points on each request, so a new sale shows at the next call. All
 * three replies start with the same short profile.
 */
import {GET_DASHBOARD, GET_DASHBOARD_KVX, GET_DASHBOARD_SALE} from '@/core/net/endpoints';
import type {Dashboard, FigureHolder} from '@/core/records/account';
import {day} from '../../clock';
import {get, type Route, type SignedCall} from '../../http/routes';
import {cheerReport} from '../../world/cheers';
import {feesFromTeamSales} from '../../world/fees';
import {baht, sum} from '../../world/money';
import {pointsOf} from '../../world/points';
import {soldIn, soldSince} from '../../world/sales';
import {directAndIndirectRecruits} from '../../world/team';

/**
 * Picks four fields, so the rest of the profile stays out of the dashboard replies.
 */
const profileOf = ({user}: SignedCall): FigureHolder => {
  const {cuscode, name, rank_type, level} = user.profile;
  return {cuscode, name, rank_type, level};
};

/** Commission rate of tele-sales staff, in per cent. */
const PER_COM = 3;

/** Endpoints for the user's figures, such as sales and commissions. */
export const dashboards: Route[] = [
  get(GET_DASHBOARD, (call): Dashboard => {
    const {world, user} = call;
    const {cuscode, type_agent, user_adviser} = user.profile;
    return {
      profile: profileOf(call),
      com: feesFromTeamSales(world, user).summary,
      lucky: pointsOf(world, cuscode),
      adviser: {cuscode: user_adviser, name: 'มานะ ตั้งใจ', rank_type: '4', n_rank: 'platinum', tel: '0830000099'},
      rank_btn: type_agent === 'sell',
      btn_change_mem: type_agent === 'sell',
      shared_web: type_agent === 'sell',
      shared_ads: type_agent !== 'buy',
    };
  }),
  get(GET_DASHBOARD_SALE, (call): Dashboard => {
    const {world, user} = call;
    // Covers the last 90 days. The sales total and the share of instalments below both use this
    // list.
    const sold = soldSince(world, user, day(-90));
    // Counts sales that have an instalment plan. With 3 of 8 sales, `per_ins` is 37.5 rounded to
    // 38. Without sales it is 0, as dividing by zero would give NaN.
    const byInstallments = sold.filter(({installments}) => installments).length;
    return {
      profile: profileOf(call),
      members: {
        sale: sum(sold, 'amount_inc_prb'),
        total_members: directAndIndirectRecruits(world.members, user.profile.cuscode).length,
        per_ins: sold.length ? Math.round((byInstallments / sold.length) * 100) : 0,
      },
    };
  }),
  get(GET_DASHBOARD_KVX, (call): Dashboard => {
    const {world, user} = call;
    // The first seven characters of the date are the year and month, so this list covers the
    // current calendar month.
    const sold = soldIn(world, user, day().slice(0, 7));
    // The commission is based on 365 days, unlike `sale` and `total_sale_list`, which cover the
    // month. Sales of 200000 in that time give 200000 * 0.03 = 6000.
    const all = soldSince(world, user, day(-365));
    const {total_comcheer, total_list} = cheerReport(world, user);
    return {
      profile: profileOf(call),
      kvx_com: {
        sale: sum(sold, 'amount_inc_prb'),
        total_sale_list: sold.length,
        total_com: baht(sum(all, 'amount_inc_prb') * (PER_COM / 100)),
        per_com: PER_COM,
        total_comcheer,
        total_list,
      },
    };
  }),
];
