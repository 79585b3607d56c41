/*
 * Shows the teams that users have built by recruiting, with sales and member counts, and ranks
 * recruiters by team size. The structure isn't stored as a tree: a member names their recruiter in
 * `adviser`, and `directAndIndirectRecruits` collects a team from the flat member list. Handlers
 * that accept a member's code go through `teamBelow`, which limits them to the user and the user's
 * own team.
 */
import {GET_ALL_MEMBER_L3, GET_TOP_RECRUIT, GET_TOTAL_MEMBER, SEARCH_MEMBER} from '@/core/net/endpoints';
import type {MemberCounts, SubMember, TeamMemberRow} from '@/core/records/team';
import {notFound} from '../../http/refusal';
import {get, post, type Route, type SignedCall} from '../../http/routes';
import {sum} from '../../world/money';
import {directAndIndirectRecruits, type Member} from '../../world/team';
import type {World} from '../../world/world';

const PAGE = 8;
/**
 * Indexed by rank, so the order matters: rank 0 gets the first colour and rank 3 the last. A
 * further rank needs another entry.
 */
const rankColors = ['#9E9E9E', '#27CAAC', '#F5B301', '#7E57C2'];

/**
 * Counts the whole team in `total_members`, but `total_sale` holds the member's own sales alone.
 */
const summary = ({members}: World, {cuscode, name, rank, sale, profile_img = ''}: Member): SubMember => ({
  cuscode,
  name,
  rank_type: String(rank),
  total_sale: sale,
  total_members: directAndIndirectRecruits(members, cuscode).length,
  profile_img,
});

/**
 * Extends the summary with contact data and the member's team. `total_sale_team` adds up direct
 * and indirect recruits without the member's own sales, while `members` lists direct recruits
 * only.
 */
const memberRow = (world: World, member: Member): TeamMemberRow => {
  const team = directAndIndirectRecruits(world.members, member.cuscode);
  return {
    ...summary(world, member),
    color: rankColors[member.rank],
    color_font: '#FFFFFF',
    tel: member.tel,
    user_email: `${member.cuscode.toLowerCase()}@example.com`,
    total_sale_team: sum(team, 'sale'),
    members: team.filter(({adviser}) => adviser === member.cuscode).map((each) => summary(world, each)),
  };
};

/** Returns the team of the user, or of a member of the user's team. Throws for the code of anyone else. */
function teamBelow({world: {members}, user}: SignedCall, cuscode: string): Member[] {
  // Collected first in either case, because it is also the list that another member's code is
  // checked against.
  const own = directAndIndirectRecruits(members, user.profile.cuscode);
  if (cuscode === user.profile.cuscode) return own;
  if (!own.some((member) => member.cuscode === cuscode)) throw notFound('สมาชิก');
  return directAndIndirectRecruits(members, cuscode);
}

/** Endpoints for the members of a user's team, and for the top recruiters. */
export const memberLists: Route[] = [
  post(
    GET_ALL_MEMBER_L3,
    (call) => {
      const {id_cus, limit_f} = call.body;
      // Despite its name, `limit_f` is the number of rows to skip, not the page size. A value of 8
      // returns the 9th to 16th direct recruit, and a missing one starts at the first.
      const first = Number(limit_f) || 0;
      return teamBelow(call, id_cus)
        .filter(({adviser}) => adviser === id_cus)
        .slice(first, first + PAGE)
        .map((member) => memberRow(call.world, member));
    },
    {id_cus: 'รหัสนายหน้า'},
  ),
  post(SEARCH_MEMBER, ({body, world, user}) =>
    directAndIndirectRecruits(world.members, user.profile.cuscode)
      .filter(({name, cuscode}) => `${name} ${cuscode}`.toLowerCase().includes(String(body.text_search).toLowerCase()))
      .map((member) => memberRow(world, member)),
  ),
  get(
    GET_TOTAL_MEMBER,
    (call): MemberCounts => {
      const {id_cus} = call.query;
      const team = teamBelow(call, id_cus);
      // The rest of the team counts as indirect: with 12 members, 5 of them direct, `t_member` is
      // 7.
      const direct = team.filter(({adviser}) => adviser === id_cus).length;
      const head = call.world.members.find(({cuscode}) => cuscode === id_cus);
      // The member list may lack the signed-in user, whose profile then supplies the name and
      // rank. Other codes outside the team have already been refused by `teamBelow`.
      const {name, rank, profile_img = ''} = head ?? call.user.profile;
      return {
        cuscode: id_cus,
        name,
        rank_type: String(rank),
        profile_img,
        total_member: team.length,
        s_member: direct,
        t_member: team.length - direct,
      };
    },
    {id_cus: 'รหัสนายหน้า'},
  ),
  post(GET_TOP_RECRUIT, ({world}) =>
    world.members
      .map(({cuscode, name}) => ({cuscode, name, total: directAndIndirectRecruits(world.members, cuscode).length}))
      .sort((one, other) => other.total - one.total),
  ),
];
