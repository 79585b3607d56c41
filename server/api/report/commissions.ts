/*
 * Serves the commission reports. All routes except the last call `recentCommissionsWithTotals` and
 * return its summary or rows from its `open` or `paid` list. For paid commissions,
 * `GET_COM_PAID_WEEK` offers the weeks of a year and `GET_COM_PAID` returns the rows of one week.
 * Both select through `inWeek`, so an offered week has rows as long as the data stays the same.
 */
import {GET_COM_CHEER_KVX, GET_COM_NOPAID, GET_COM_PAID, GET_COM_PAID_WEEK, GET_REPORT_ALL} from '@/core/net/endpoints';
import type {CommissionRow, PaidCommissions} from '@/core/records/commission';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {cheerReport} from '../../world/cheers';
import {WEB} from '../../world/files';
import {amountOf} from '../../world/money';
import {type Earning, earned, recentCommissionsWithTotals} from '../../world/recentCommissionsWithTotals';

const PAGE = 5;

const openRows = ({world, user, body}: SignedCall<{filter: string}>) =>
  recentCommissionsWithTotals(world, user, body.filter).open;

/**
 * Zero becomes "0" without decimals, while 1234.5 becomes "1234.50".
 */
const formatAmount = (amount: unknown) => (amountOf(amount) ? amountOf(amount).toFixed(2) : '0');

/**
 * Formats the amounts of a commission as strings, as GET requests to `GET_COM_NOPAID` return them. POST requests return
 * numbers.
 */
const withAmountsAsText = (row: Earning): CommissionRow => ({
  ...row,
  show_com_ins: formatAmount(row.show_com_ins),
  show_com_prb: formatAmount(row.show_com_prb),
  show_discount_ins: formatAmount(row.show_discount_ins),
  show_price_com_count: formatAmount(row.show_price_com_count),
});

/**
 * Returns a filter for commissions. Without `week` it accepts the whole year. Weeks are compared
 * as numbers, so "07" matches 7, and the year is the beginning of `datestart`.
 */
const inWeek =
  (year: unknown, week?: unknown) =>
  ({datestart, weeknum}: Earning) =>
    datestart.startsWith(String(year)) && (week === undefined || Number(weeknum) === Number(week));

export const commissionReports: Route[] = [
  post(GET_REPORT_ALL, ({body, world, user}) => recentCommissionsWithTotals(world, user, body.filter).summary),
  get(GET_COM_NOPAID, (call) => ({items: openRows(call).map(withAmountsAsText)})),
  post(GET_COM_NOPAID, (call) => {
    // Counts rows, not pages: an offset of 5 returns the sixth to tenth. The GET request returns
    // all rows at once.
    const offset = Number(call.body.offset) || 0;
    return {items: openRows(call).slice(offset, offset + PAGE)};
  }),
  get(
    GET_COM_PAID_WEEK,
    ({query, world, user}) => {
      const weeks = recentCommissionsWithTotals(world, user)
        .paid.filter(inWeek(query.year))
        .map(({weeknum}) => Number(weeknum));
      // Several commissions can share a week, so the set removes repeats. Weeks 9, 10 and 9 become
      // 10 and 9; sorted as text, 9 would come before 10.
      return {
        data_weeks: [...new Set(weeks)]
          .sort((one, other) => other - one)
          .map((week) => ({label: `สัปดาห์ที่ ${week}`, value: String(week)})),
      };
    },
    {year: 'ปี'},
  ),
  post(
    GET_COM_PAID,
    ({body, world, user}): PaidCommissions => {
      const items = recentCommissionsWithTotals(world, user).paid.filter(inWeek(body.year, body.week));
      return {
        items,
        amount_paid: earned(items),
        bill_com: items.length ? `${WEB}/asset/commission/${body.week}-${body.year}.png` : '',
      };
    },
    {year: 'ปี', week: 'สัปดาห์'},
  ),
  get(GET_COM_CHEER_KVX, ({world, user}) => cheerReport(world, user)),
];
