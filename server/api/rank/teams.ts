import {
  GET_ALL_MEMBER_L3,
  GET_CAMPAIGN_SALE_RENEW,
  GET_CARD_INS,
  GET_FILTER_KVX,
  GET_FILTER_SALE,
  GET_OVER_DATE,
  GET_RANK_SALE,
  GET_SALE_MEMBER,
  GET_SALE_TEAM,
  GET_TOP_RECRUIT,
  GET_TOTAL_MEMBER,
  GET_TOTAL_SALES,
  GET_TOTAL_SALES_KVX,
  SAVE_CHANGE_RANK,
  SEARCH_MEMBER,
} from '@/core/net/endpoints';
import {day, now, stamp} from '../../clock';
import {notFound, Refusal} from '../../http/refusal';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {months} from '../../seed/formLists';
import {topSellers} from '../../seed/topSellers';
import {WEB} from '../../world/files';
import {baht} from '../../world/money';
import {soldSince, sum} from '../../world/sales';
import {type Member, teamOf} from '../../world/team';
import type {World} from '../../world/world';
import {cheerRows} from '../report/commissions';

const PAGE = 8;
const badge = ['#9E9E9E', '#27CAAC', '#F5B301', '#7E57C2'];

const summary = ({members}: World, {cuscode, name, rank, sale}: Member) => ({
  cuscode,
  name,
  rank_type: String(rank),
  total_sale: sale,
  total_members: teamOf(members, cuscode).length,
  profile_img: '',
});

const memberRow = (world: World, member: Member) => {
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

const ofLine = (filter: unknown) => (line: string) => !filter || filter === 'ทั้งหมด' || line === filter;

/** The best sellers, and where the user stands among them. */
function ranking({world, user}: SignedCall, days: number) {
  const {cuscode, name} = user.profile;
  const own = {cuscode, name, total_sale: sum(soldSince(world, user, day(-days)), 'amount_inc_prb')};
  const rows = [own, ...topSellers()]
    .sort((one, other) => other.total_sale - one.total_sale)
    .map((row, index) => ({...row, position: index + 1}));
  return {rows, self: rows.find((row) => row.cuscode === cuscode)!};
}

const pictures = (banner: string) => ({
  img_exam: `${WEB}/asset/rank_example.png`,
  imgBanner: `${WEB}/asset/${banner}.png`,
});

export const teams: Route[] = [
  post(
    GET_ALL_MEMBER_L3,
    ({body, world}) => {
      const first = Number(body.limit_f) || 0;
      return world.members
        .filter(({adviser}) => adviser === body.id_cus)
        .slice(first, first + PAGE)
        .map((member) => memberRow(world, member));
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
    ({query, world}) => {
      const head = world.members.find(({cuscode}) => cuscode === query.id_cus);
      const account = world.find(query.id_cus)?.profile;
      if (!head && !account) throw notFound('สมาชิก');
      const team = teamOf(world.members, query.id_cus);
      const direct = team.filter(({adviser}) => adviser === query.id_cus).length;
      return {
        cuscode: query.id_cus,
        name: head?.name ?? account!.name,
        rank_type: head ? String(head.rank) : account!.rank_type,
        profile_img: account?.profile_img ?? '',
        total_member: team.length,
        s_member: direct,
        t_member: team.length - direct,
      };
    },
    {id_cus: 'รหัสนายหน้า'},
  ),
  get(GET_FILTER_SALE, () => periods()),
  post(GET_TOTAL_SALES, ({body, world, user}) => {
    const jobs = soldSince(world, user, body.f_startOf).filter(({type_insure}) => ofLine(body.filter)(type_insure));
    return {
      sale_s: sum(jobs, 'amount_inc_prb'),
      sale_t: teamOf(world.members, user.profile.cuscode).reduce((all, {sale}) => all + sale, 0),
    };
  }),
  post(GET_SALE_TEAM, ({world, user}) =>
    teamOf(world.members, user.profile.cuscode).map(({cuscode, name, rank, sale}) => ({
      id_cus: cuscode,
      name,
      profile_img: '',
      position: rank,
      total_sale: sale,
    })),
  ),
  post(
    GET_SALE_MEMBER,
    ({body, world}) => {
      const member = world.members.find(({cuscode}) => cuscode === body.cus_member);
      if (!member) throw notFound('สมาชิก');
      return [0.5, 0.3, 0.2].map((share, index) => ({
        quo_num: `${member.cuscode}-${index + 1}`,
        type_insure: 'ประกันรถ',
        date_add: `${day(-20 * (index + 1))} 10:30:00`,
        total: baht(member.sale * share),
        per_invite: 1,
        per_rank: 1,
        com_rank: baht(member.sale * share * 0.02),
        isGovernmentOfficer: 0,
      }));
    },
    {cus_member: 'รหัสนายหน้า'},
  ),
  get(GET_FILTER_KVX, () =>
    [0, 1, 2, 3].map((back, id) => {
      const month = new Date(now().getFullYear(), now().getMonth() - back, 1);
      return {id, label: months[month.getMonth()].label, value: day(0, month).slice(0, 7), active: 0};
    }),
  ),
  post(GET_TOTAL_SALES_KVX, ({body, world, user}) => {
    const jobs = soldSince(world, user, `${body.monthOf}-01`)
      .filter(({datestart}) => datestart.startsWith(body.monthOf))
      .filter(({type_insure}) => ofLine(body.filter)(type_insure));
    return {data_sale: cheerRows(jobs), isEmpty: jobs.length, sale_s: sum(jobs, 'amount_inc_prb')};
  }),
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
  get(GET_OVER_DATE, ({user}) => ({isOver30: true, isWait: Boolean(user.profile.rank_asked_sale)})),
  get(GET_CARD_INS, ({user}) => ({
    isWait: Boolean(user.profile.rank_asked_card),
    cardStatus: true,
    checkRank: user.profile.rank <= 2,
  })),
  post(
    SAVE_CHANGE_RANK,
    ({body, files, world, user}) => {
      const byCard = body.type === 'ขึ้นระดับด้วยมีบัตรนายหน้า';
      const key = byCard ? 'rank_asked_card' : 'rank_asked_sale';
      if (user.profile[key]) throw new Refusal('คำขอของคุณอยู่ระหว่างตรวจสอบ');
      if (byCard && !files.length) throw new Refusal('กรุณาแนบบัตร');
      user.profile[key] = stamp();
      for (const file of files) world.files.save(file);
      return {};
    },
    {type: 'ประเภทคำขอ'},
  ),
];
