import type {OpenRecord} from '@/core/types/records';

export const GAME = '/luckywheel/';

const reward = (id_reward: number, r_name: string, r_priority: number, type = 'reward') => ({
  id_reward,
  r_name,
  r_priority,
  type,
  price: id_reward,
  r_img: `${r_name}.png`,
  uri: `https://example.com/${r_name}.png`,
});
// The cheaper prize comes first, to test that the app lists the most valuable one first.
const rewards = [reward(1, 'ทอง', 50), reward(2, 'ร่ม', 10), reward(3, 'empty', 0, 'empty')];

/**
 * Returns the responses of a game server, by path. Playing changes the number of points and plays, and the prizes in
 * the history.
 */
export const gameServer = ({points = 3, spins = 0, won = [] as OpenRecord[]} = {}) => ({
  [`${GAME}get_rewards`]: rewards as unknown,
  [`${GAME}get_total_point`]: () => ({total_point: points}),
  [`${GAME}get_quoNum_use`]: {quo_num: 'KV-9'},
  [`${GAME}get_spin_count`]: () => ({spinCount: spins}),
  [`${GAME}get_route_name`]: {typeGame: 'Slot', headName: 'สล็อต', routeName: 'Game'},
  [`${GAME}save_point`]: (): unknown => {
    points--;
    spins++;
    return {};
  },
  [`${GAME}get_history_rewards`]: () => ({rewards: won}),
  [`${GAME}save_history_reward`]: (prize: OpenRecord): unknown => {
    won.push(prize);
    return {};
  },
  [`${GAME}send_noti_gold`]: {},
});
export type GameServer = ReturnType<typeof gameServer>;
