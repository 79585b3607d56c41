/*
 * Serves a reward game in which quotations earn spins and prizes are kept in a history. The spins
 * live in `world.points`, where an entry belongs to one user and one quotation and counts what was
 * granted in `got` and spent in `used`. A "New" call has to create the entry before a call with
 * another flow can spend from it. Won prizes go to `world.won`, which feeds both the user's own
 * history and the list of first-prize winners.
 */
import {
  GET_HISTORY_GOLD,
  GET_HISTORY_REWARD,
  GET_QUO_USE,
  GET_REWARDS,
  GET_ROUTE_NAME,
  GET_SPIN_COUNT,
  GET_TOTAL_POINT,
  SAVE_HISTORY_REWARD,
  SAVE_OR_UPDATE_POINT,
  SEND_NOTI_GOLD,
} from '@/core/net/endpoints';
import type {ActiveGame, RewardHistoryReply, WinnerRow} from '@/core/records/reward';
import {stamp} from '../clock';
import {notFound, Refusal} from '../http/refusal';
import {get, post, type Route, type SignedCall} from '../http/routes';
import {rewards} from '../seed/rewards';
import {winners} from '../seed/wonRewards';
import {WEB} from '../world/files';
import {pointsOf} from '../world/points';
import {QUOTATION} from './requestedJob';

/**
 * Returns the stored entries themselves, not copies, so raising `used` on one of them changes the
 * world.
 */
const ownPoints = ({world, user}: SignedCall) => world.points.filter(({cuscode}) => cuscode === user.profile.cuscode);

export const luckywheel: Route[] = [
  get(GET_REWARDS, () => rewards),
  get(GET_TOTAL_POINT, ({world, user}) => pointsOf(world, user.profile.cuscode)),
  // Members play the prize wheel, all other users the slot machine.
  get(
    GET_ROUTE_NAME,
    ({user}): ActiveGame =>
      user.profile.type_agent === 'buy'
        ? {typeGame: 'Wheel', headName: 'วงล้อลุ้นโชค', routeName: 'Slot'}
        : {typeGame: 'Slot', headName: 'สล็อตลุ้นโชค', routeName: 'Slot'},
  ),
  get(GET_QUO_USE, (call) => {
    // Picks the first entry in stored order with a spin left. With entries at got 1, used 1 and
    // got 1, used 0, the second one is returned.
    const next = ownPoints(call).find(({got, used}) => used < got);
    if (!next) throw notFound('สิทธิ์ที่ใช้ได้');
    return {quo_num: next.quo_num};
  }),
  get(
    GET_SPIN_COUNT,
    (call) => ({spinCount: ownPoints(call).find(({quo_num}) => quo_num === call.query.quo_num)?.used ?? 0}),
    QUOTATION,
  ),
  post(
    SAVE_OR_UPDATE_POINT,
    (call) => {
      const {flow, quo_num} = call.body;
      // Undefined if the user has no entry for this quotation. That is required for "New" and
      // refused for other flows.
      const points = ownPoints(call).find((each) => each.quo_num === quo_num);
      if (flow === 'New') {
        if (points) throw new Refusal('งานนี้ได้รับสิทธิ์แล้ว');
        // Grants a single spin. The first spending call raises `used` to 1, and the next one is
        // refused because 1 >= 1.
        call.world.points.push({cuscode: call.user.profile.cuscode, quo_num, got: 1, used: 0});
      } else {
        if (!points || points.used >= points.got) throw new Refusal('สิทธิ์ของคุณไม่พอในการลุ้นรางวัล');
        points.used += 1;
      }
      return {};
    },
    {flow: 'ประเภทรายการ', ...QUOTATION},
  ),
  post(
    SAVE_HISTORY_REWARD,
    ({body, world, user}) => {
      const {cuscode} = user.profile;
      const now = stamp();
      // Adding at the front keeps the newest prize first, so the history needs no sorting. The
      // fields after the spread replace fields of the same name in the body, so the owner and the
      // times come from the server.
      world.won.unshift({
        ...body,
        cuscode,
        date_get_reward: now,
        date_time: now,
        r_img: `${WEB}/reward/${body.r_img}`,
      });
      return {};
    },
    {id_reward: 'ของรางวัล'},
  ),
  get(GET_HISTORY_REWARD, ({world, user}): RewardHistoryReply => {
    const {address, district, city, province, postcode, cuscode} = user.profile;
    const won = world.won.filter((each) => each.cuscode === cuscode);
    return {address, district, city, province, postcode, rewards: won};
  }),
  get(SEND_NOTI_GOLD, () => ({}), {id_reward: 'ของรางวัล'}),
  // Returns the users who have won the first prize, followed by sample winners.
  get(GET_HISTORY_GOLD, ({world}) => [
    ...world.won
      .filter(({id_reward}) => id_reward === rewards[0].id_reward)
      .map(
        ({date_get_reward, cuscode, r_name}): WinnerRow => ({
          date_get_reward,
          cuscode,
          name: world.find(cuscode)?.profile.name,
          r_name,
        }),
      ),
    ...winners(),
  ]),
];
