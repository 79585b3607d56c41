import {GET_COM_ALL, GET_COM_PAY, GET_COM_WAIT, GET_FILTER_COM} from '@/core/net/endpoints';
import type {ReferralCommissionRow} from '@/core/records/commission';
import {get, type Route} from '../../http/routes';
import {feesFromTeamSales} from '../../world/fees';
import {money} from '../../world/money';
import {weekOf} from '../../world/weeks';

/** Returns a fee with its amount as a string, for the lists of all fees and of paid fees. */
const withFeeAsText = (fee: ReferralCommissionRow): ReferralCommissionRow => ({
  ...fee,
  com_total: money(fee.com_total),
});

export const referralFeeLists: Route[] = [
  get(GET_COM_ALL, ({world, user}) => feesFromTeamSales(world, user).all.map(withFeeAsText)),
  get(GET_COM_PAY, ({world, user}) => feesFromTeamSales(world, user).paid.map(withFeeAsText)),
  get(GET_COM_WAIT, ({world, user}) => feesFromTeamSales(world, user).waiting),
  // Options for all weeks, the current week, and each of the next three weeks.
  get(GET_FILTER_COM, () => [
    {id: 0, label: 'ทั้งหมด', value: '', active: 0},
    ...[0, 1, 2, 3].map((weeksAhead) => {
      const week = weekOf(weeksAhead);
      return {id: weeksAhead + 1, label: `Week ${week}`, value: String(week), active: 0};
    }),
  ]),
];
