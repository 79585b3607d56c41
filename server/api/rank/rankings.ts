/*
 * Ranks the user's own sales among a seeded list of top sellers. Both routes get sorted, numbered
 * rows from `ranking` and picture addresses from `pictures`. The renewal board also calls
 * `renewalsOf`, so its `self` part covers policies that expire in the current month, while its
 * rows rank sales of the last 30 days.
 */
import {GET_CAMPAIGN_SALE_RENEW, GET_RANK_SALE} from '@/core/net/endpoints';
import type {RankingPictures, RankingRow, RenewalRanking, SalesRanking} from '@/core/records/ranking';
import {day} from '../../clock';
import {get, type Route, type SignedCall} from '../../http/routes';
import {topSellers} from '../../seed/topSellers';
import {WEB} from '../../world/files';
import {amountOf, sum} from '../../world/money';
import {soldSince} from '../../world/sales';
import {renewalsOf} from '../report/renewals';

/** Returns the top sellers and the user, ranked by sales. The user's sales are those of the last `days` days. */
function ranking({world, user}: SignedCall, days: number) {
  const {cuscode, name} = user.profile;
  const own: RankingRow = {cuscode, name, total_sale: sum(soldSince(world, user, day(-days)), 'amount_inc_prb')};
  // Sorting is stable and `own` is first in the array, so on a tie the user ranks above a listed
  // seller. Positions start at 1.
  const rows = [own, ...topSellers()]
    .sort((one, other) => amountOf(other.total_sale) - amountOf(one.total_sale))
    .map((row, index): RankingRow => ({...row, position: index + 1}));
  return {rows, self: rows.find((row) => row.cuscode === cuscode)!};
}

const pictures = (banner: string): RankingPictures => ({
  img_exam: `${WEB}/asset/rank_example.png`,
  imgBanner: `${WEB}/asset/${banner}.png`,
});

export const rankings: Route[] = [
  get(GET_RANK_SALE, (call): SalesRanking => {
    const {rows, self} = ranking(call, 365);
    return {
      allRank: rows.map((row): RankingRow => ({...row, current_posotion: row.position})),
      selfRank: {current_posotion: self.position},
      enable_team: call.user.profile.type_agent === 'sell',
      ...pictures('rank_sale'),
    };
  }),
  // Returns rows without `current_posotion` and with the sales as strings, unlike `GET_RANK_SALE`.
  get(GET_CAMPAIGN_SALE_RENEW, (call): RenewalRanking => {
    const {rows} = ranking(call, 30);
    const {all, success} = renewalsOf(call, {date_filter: day().slice(0, 7)});
    // With 3 of 8 policies renewed, `percent` is 37.5 rounded to 38. Without this check, a month
    // with no policies would give NaN.
    return {
      log: rows.slice(0, 30).map((row): RankingRow => ({...row, total_sale: amountOf(row.total_sale).toFixed(2)})),
      self: {
        percent: all.length ? Math.round((100 * success.length) / all.length) : 0,
        total_amount: sum(success, 'amount_inc_prb'),
      },
      ...pictures('rank_renew'),
    };
  }),
];
