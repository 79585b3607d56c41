/*
 * Answers requests for the accumulated sales of a user and of the members recruited below them,
 * and for the tele-sales of one month. The user's own sales come from `soldSince` or `soldIn` and
 * are added up by `amount_inc_prb`. Team figures go through `soldBy` and are added up by `total`,
 * so the team total and the list per member use the same period and filter.
 */
import {
  GET_FILTER_KVX,
  GET_FILTER_SALE,
  GET_SALE_MEMBER,
  GET_SALE_TEAM,
  GET_TOTAL_SALES,
  GET_TOTAL_SALES_KVX,
} from '@/core/net/endpoints';
import type {CheerSaleRow} from '@/core/records/commission';
import type {AccumulatedSales, SalesMemberRow, SalesRequest, TeleSales} from '@/core/records/team';
import {day, now} from '../../clock';
import {notFound} from '../../http/refusal';
import {get, type Needs, post, type Route} from '../../http/routes';
import {months} from '../../seed/formLists';
import {cheerRows} from '../../world/cheers';
import {sum} from '../../world/money';
import {ofLine, soldIn, soldSince} from '../../world/sales';
import {directAndIndirectRecruits, jobsOfMember, type Member} from '../../world/team';

/** Returns the periods that the user can select for the accumulated sales. */
const periods = () =>
  (
    [
      ['3เดือน', 90],
      ['1เดือน', 30],
      ['6เดือน', 180],
      ['1ปี', 365],
    ] as const
  ).map(([label, days], id) => ({id, label, startOf: day(-days), endOf: day(), active: 0}));

/** Returns the sales of team members in a period, filtered by line of business. */
const soldBy = (members: readonly Member[], {f_startOf, f_endOf, filter}: SalesRequest) =>
  members
    .flatMap(jobsOfMember)
    .filter(({date_add}) => date_add >= f_startOf && date_add.slice(0, 10) <= f_endOf)
    .filter(ofLine(filter));

/**
 * The dates that the period endpoints require, with their names in error messages. `soldBy`
 * compares them with `date_add` as text, so they need the same year-month-day form.
 */
const PERIOD: Needs<SalesRequest> = {f_startOf: 'วันเริ่มต้น', f_endOf: 'วันสิ้นสุด'};

/** Endpoints for the accumulated sales of users and their teams. */
export const accumulatedSales: Route[] = [
  get(GET_FILTER_SALE, () => periods()),
  post(
    GET_TOTAL_SALES,
    ({body, world, user}): AccumulatedSales => {
      // `soldSince` applies the start of the period and this filter the end. A `datestart` equal
      // to `f_endOf` still counts.
      const own = soldSince(world, user, body.f_startOf).filter(({datestart}) => datestart <= body.f_endOf);
      return {
        sale_s: sum(own.filter(ofLine(body.filter)), 'amount_inc_prb'),
        sale_t: sum(soldBy(directAndIndirectRecruits(world.members, user.profile.cuscode), body), 'total'),
      };
    },
    PERIOD,
  ),
  post(
    GET_SALE_TEAM,
    ({body, world, user}) =>
      directAndIndirectRecruits(world.members, user.profile.cuscode)
        .map((member): SalesMemberRow & {total_sale: number} => ({
          id_cus: member.cuscode,
          name: member.name,
          profile_img: member.profile_img ?? '',
          position: member.rank,
          total_sale: sum(soldBy([member], body), 'total'),
        }))
        .sort((one, other) => other.total_sale - one.total_sale),
    PERIOD,
  ),
  post(
    GET_SALE_MEMBER,
    ({body, world, user}) => {
      // Searches the user's recruits instead of all members, so a code from outside that group
      // ends in the not-found error below.
      const member = directAndIndirectRecruits(world.members, user.profile.cuscode).find(
        ({cuscode}) => cuscode === body.cus_member,
      );
      if (!member) throw notFound('สมาชิก');
      return soldBy([member], body);
    },
    {cus_member: 'รหัสนายหน้า', ...PERIOD},
  ),
  get(GET_FILTER_KVX, () =>
    [0, 1, 2, 3].map((monthsAgo, id) => {
      // The constructor carries negative months into the previous year: in January, `monthsAgo` 2
      // gives month -2, which is November. Day 1 exists in each month, whereas day 31 would turn
      // April into 1 May.
      const month = new Date(now().getFullYear(), now().getMonth() - monthsAgo, 1);
      return {id, label: months[month.getMonth()].label, value: day(0, month).slice(0, 7), active: 0};
    }),
  ),
  post(
    GET_TOTAL_SALES_KVX,
    ({body, world, user}): TeleSales => {
      const jobs = soldIn(world, user, body.monthOf).filter(ofLine(body.filter));
      // The seller's fee (`com_cheer`) is empty in this list. `GET_COM_CHEER_KVX` returns the fees.
      const data_sale = cheerRows(jobs).map(
        (row): CheerSaleRow => ({...row, com_cheer: '', amount_sale: row.amount_inc_prb}),
      );
      // `isEmpty` carries the number of jobs, so it is 0 when the month has none.
      return {data_sale, isEmpty: jobs.length, sale_s: sum(jobs, 'amount_inc_prb')};
    },
    {monthOf: 'เดือน'},
  ),
];
