import type {RewardItem} from '@/core/records/reward';
import {WEB} from '../world/files';

/**
 * The prize list of the games: id, name, value in baht, and `r_priority` (see `RewardItem`). The last row is for plays
 * that win nothing.
 */
export const rewards = (
  [
    [1, 'ทองคำ 1 สลึง', 9_500, 50],
    [2, 'บัตรน้ำมัน 500 บาท', 500, 10],
    [3, 'บัตรกำนัล 100 บาท', 100, 3],
    [4, 'ขอบคุณที่ร่วมสนุก', 0, 0],
  ] as const
).map(([id_reward, r_name, price, r_priority]): RewardItem => {
  const r_img = price ? `${price}.png` : 'empty.png';
  return {
    id_reward,
    type: price ? 'reward' : 'empty',
    price,
    r_priority,
    r_name,
    r_img,
    uri: `${WEB}/reward/${r_img}`,
  };
});
