/*
 * Builds the data for a user's team: member rows, head counts, sales by period, rankings and a
 * list of recruiters. `GET_ALL_MEMBER_L3` and `GET_TOTAL_MEMBER` accept a member code and pass it
 * through `teamBelow`, which throws unless the code is the user's or belongs to their team.
 * `memberRow` builds the rows for listing and searching, and uses `summary` both for the member
 * and for each direct recruit. Sales of members go through `soldBy`, and both rankings share
 * `ranking`.
 */
import {
  GET_ALL_MEMBER_L3,
  GET_CAMPAIGN_SALE_RENEW,
  GET_FILTER_KVX,
  GET_FILTER_SALE,
  GET_RANK_SALE,
  GET_SALE_MEMBER,
  GET_SALE_TEAM,
  GET_TOP_RECRUIT,
  GET_TOTAL_MEMBER,
  GET_TOTAL_SALES,
  GET_TOTAL_SALES_KVX,
  SEARCH_MEMBER,
} from '@/core/net/endpoints';
import type {OpenRecord} from '@/core/types/records';
import {day, now} from '../../clock';
import {notFound} from '../../http/refusal';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {months} from '../../seed/formLists';
import {topSellers} from '../../seed/topSellers';
import {WEB} from '../../world/files';
import {soldIn, soldSince, sum} from '../../world/sales';
import {jobsOfMember, type Member, teamOf} from '../../world/team';
import type {World} from '../../world/world';
import {cheerRows} from '../report/commissions';

/**
 * The number of direct recruits that `GET_ALL_MEMBER_L3` returns at a time. `limit_f` is the index
 * of the first one and not a page number, so the second page starts at 8.
 */
const PAGE = 8;
/**
 * Colours indexed by a member's `rank`. Ranks 0 to 3 have one, so a further rank needs an entry
 * here as well.
 */
const badge = ['#9E9E9E', '#27CAAC', '#F5B301', '#7E57C2'];

/**
 * `total_members` counts everyone that `teamOf` returns, not just direct recruits. `rank_type` is
 * text, while `memberRow` uses the numeric `rank` as an index.
 */
const summary = ({members}: World, {cuscode, name, rank, sale}: Member) => ({
  cuscode,
  name,
  rank_type: String(rank),
  total_sale: sale,
  total_members: teamOf(members, cuscode).length,
  profile_img: '',
});

/**
 * Direct recruits get a `summary` instead of a full row, which ends the nesting after one level.
 * Calling `memberRow` for them would walk down the entire team.
 */
const memberRow = (world: World, member: Member) => {
  // Contains indirect recruits too. If A sold 100 and A's own recruit B sold 50, both count
  // towards `total_sale_team`, giving 150, but `members` lists only A.
  const team = teamOf(world.members, member.cuscode);
  return {
    ...summary(world, member),
    color: badge[member.rank],
    color_font: '#FFFFFF',
    tel: member.tel,
    user_email: `${member.cuscode.toLowerCase()}@example.com`,
    total_sale_team: team.reduce((all, {sale}) => all + sale, 0),
    members: team.filter(({adviser}) => adviser === member.cuscode).map((each) => summary(world, each)),
  };
};

/** The people below the user, or below someone of their team; refuses the code of anyone else. */
function teamBelow({world: {members}, user}: SignedCall, cuscode: string): Member[] {
  const own = teamOf(members, user.profile.cuscode);
  // The user's own code is accepted before the check below, which looks only at the members of the
  // team.
  if (cuscode === user.profile.cuscode) return own;
  // An unknown code and the code of someone outside the team give the same error.
  if (!own.some((member) => member.cuscode === cuscode)) throw notFound('สมาชิก');
  return teamOf(members, cuscode);
}

/** Spans over which sales are added up. */
const periods = () =>
  (
    [
      ['3เดือน', 90],
      ['1เดือน', 30],
      ['6เดือน', 180],
      ['1ปี', 365],
    ] as const
  ).map(([label, days], id) => ({id, label, startOf: day(-days), endOf: day(), active: 0}));

// The reports name the line of risks more shortly than its jobs do.
const ofLine =
  (filter = 'ทั้งหมด') =>
  ({type_insure}: {type_insure: string}) =>
    filter === 'ทั้งหมด' || type_insure.startsWith(filter);

/** The jobs of some members in a period, of one line. */
const soldBy = (members: readonly Member[], {f_startOf, f_endOf, filter}: OpenRecord) =>
  members
    .flatMap(jobsOfMember)
    .filter(({date_add}) => date_add >= f_startOf && date_add.slice(0, 10) <= f_endOf)
    .filter(ofLine(filter));

/**
 * Both dates are required because `soldBy` compares them as text. It cuts `date_add` to ten
 * characters for the end date, so a job added at "2024-05-31 14:20" still counts when `f_endOf` is
 * "2024-05-31".
 */
const PERIOD = {f_startOf: 'วันเริ่มต้น', f_endOf: 'วันสิ้นสุด'};

/** The best sellers, and where the user stands among them. */
function ranking({world, user}: SignedCall, days: number) {
  const {cuscode, name} = user.profile;
  const own = {cuscode, name, total_sale: sum(soldSince(world, user, day(-days)), 'amount_inc_prb')};
  // Positions are assigned after sorting, so they follow the order of sales. The user is placed
  // first beforehand and keeps that place among equal amounts.
  const rows = [own, ...topSellers()]
    .sort((one, other) => other.total_sale - one.total_sale)
    .map((row, index) => ({...row, position: index + 1}));
  // The search finds a row because `own` carries the same `cuscode`, which is why the result is
  // asserted to exist.
  return {rows, self: rows.find((row) => row.cuscode === cuscode)!};
}

const pictures = (banner: string) => ({
  img_exam: `${WEB}/asset/rank_example.png`,
  imgBanner: `${WEB}/asset/${banner}.png`,
});

export const teams: Route[] = [
  post(
    GET_ALL_MEMBER_L3,
    (call) => {
      const {id_cus, limit_f} = call.body;
      // A missing or non-numeric `limit_f` starts at the first recruit. A value of 8 returns the
      // ninth to sixteenth, and a value past the end returns an empty list.
      const first = Number(limit_f) || 0;
      return teamBelow(call, id_cus)
        .filter(({adviser}) => adviser === id_cus)
        .slice(first, first + PAGE)
        .map((member) => memberRow(call.world, member));
    },
    {id_cus: 'รหัสนายหน้า'},
  ),
  post(SEARCH_MEMBER, ({body, world, user}) =>
    teamOf(world.members, user.profile.cuscode)
      .filter(({name, cuscode}) => `${name} ${cuscode}`.toLowerCase().includes(String(body.text_search).toLowerCase()))
      .map((member) => memberRow(world, member)),
  ),
  get(
    GET_TOTAL_MEMBER,
    (call) => {
      const {id_cus} = call.query;
      const team = teamBelow(call, id_cus);
      const direct = team.filter(({adviser}) => adviser === id_cus).length;
      const {profile} = call.user;
      // Stays undefined when `world.members` has no entry for the code, which can happen for the
      // user's own code, as `teamBelow` accepts it without a lookup. Name, rank and picture then
      // come from the profile.
      const head = call.world.members.find(({cuscode}) => cuscode === id_cus);
      // In a team of 12 with 5 direct recruits, `s_member` is 5 and `t_member` is 7.
      return {
        cuscode: id_cus,
        name: head?.name ?? profile.name,
        rank_type: head ? String(head.rank) : profile.rank_type,
        profile_img: head ? '' : profile.profile_img,
        total_member: team.length,
        s_member: direct,
        t_member: team.length - direct,
      };
    },
    {id_cus: 'รหัสนายหน้า'},
  ),
  get(GET_FILTER_SALE, () => periods()),
  post(
    GET_TOTAL_SALES,
    ({body, world, user}) => {
      // The user's sales are dated by `datestart` and those of the team by `date_add`, so the two
      // totals rest on different fields.
      const own = soldSince(world, user, body.f_startOf).filter(({datestart}) => datestart <= body.f_endOf);
      return {
        sale_s: sum(own.filter(ofLine(body.filter)), 'amount_inc_prb'),
        sale_t: sum(soldBy(teamOf(world.members, user.profile.cuscode), body), 'total'),
      };
    },
    PERIOD,
  ),
  post(
    GET_SALE_TEAM,
    ({body, world, user}) =>
      teamOf(world.members, user.profile.cuscode)
        .map((member) => ({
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
    ({body, world}) => {
      const member = world.members.find(({cuscode}) => cuscode === body.cus_member);
      if (!member) throw notFound('สมาชิก');
      return soldBy([member], body);
    },
    {cus_member: 'รหัสนายหน้า', ...PERIOD},
  ),
  get(GET_FILTER_KVX, () =>
    [0, 1, 2, 3].map((back, id) => {
      // Month -1 becomes December of the previous year, so the list also works in January. The
      // first of the month avoids dates such as 31 June, which would roll over into July.
      const month = new Date(now().getFullYear(), now().getMonth() - back, 1);
      return {id, label: months[month.getMonth()].label, value: day(0, month).slice(0, 7), active: 0};
    }),
  ),
  post(
    GET_TOTAL_SALES_KVX,
    ({body, world, user}) => {
      // Without a `filter`, `ofLine` lets each job through. Otherwise `type_insure` has to start
      // with the filter text. Filtering here keeps the rows and the total below in agreement.
      const jobs = soldIn(world, user, body.monthOf).filter(ofLine(body.filter));
      // They count as sales; their fees are told elsewhere.
      const data_sale = cheerRows(jobs).map((row) => ({...row, com_cheer: '', amount_sale: row.amount_inc_prb}));
      return {data_sale, isEmpty: jobs.length, sale_s: sum(jobs, 'amount_inc_prb')};
    },
    {monthOf: 'เดือน'},
  ),
  get(GET_RANK_SALE, (call) => {
    const {rows, self} = ranking(call, 365);
    return {
      allRank: rows.map((row) => ({...row, current_posotion: row.position})),
      selfRank: {current_posotion: self.position},
      enable_team: call.user.profile.type_agent === 'sell',
      ...pictures('rank_sale'),
    };
  }),
  // This one sends amounts as its database writes them, and no second position.
  get(GET_CAMPAIGN_SALE_RENEW, (call) => {
    const {rows, self} = ranking(call, 30);
    // The rows are cut after ranking, so they carry positions 1 to 30 and may not include the
    // user. `total_amount` comes from the full ranking and is present either way. `toFixed` turns
    // 1500 into "1500.00".
    return {
      log: rows.slice(0, 30).map((row) => ({...row, total_sale: row.total_sale.toFixed(2)})),
      self: {percent: 64, total_amount: self.total_sale},
      ...pictures('rank_renew'),
    };
  }),
  post(GET_TOP_RECRUIT, ({world}) =>
    world.members
      .map(({cuscode, name}) => ({cuscode, name, total: teamOf(world.members, cuscode).length}))
      .sort((one, other) => other.total - one.total),
  ),
];
