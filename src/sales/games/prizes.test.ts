/*
 * Checks the order and the selection of prizes. Entries are compared by an id made of name and
 * price, which tells two prizes of the same name apart.
 */
import type {RewardItem} from '@/core/records/reward';
import {listPrizesByValue, uniqueByName} from './prizes';

const reward = (r_name: string, price?: RewardItem['price'], type = 'reward'): RewardItem => ({
  id_reward: `${r_name} ${price}`,
  r_name,
  price,
  type,
  r_priority: 1,
});
const idsOf = (rewards: readonly RewardItem[]) => rewards.map(({id_reward}) => id_reward);

test('lists the prizes by value', () => {
  const rewards = [
    reward('ร่ม', 90),
    reward('ปากกา'),
    reward('ขอบคุณ', 0, 'empty'),
    reward('ทองคำ', '9500'),
    reward('บัตร', 500),
  ];
  // Sorting in place would change `rewards` itself, which the last check would notice.
  const before = idsOf(rewards);
  expect(idsOf(listPrizesByValue(rewards))).toEqual(['ทองคำ 9500', 'บัตร 500', 'ร่ม 90', 'ปากกา undefined']);
  expect(idsOf(rewards)).toEqual(before);
});

test('lists prizes of the same name only once', () => {
  const prizes = [reward('บัตร', 500), reward('ร่ม', 400), reward('บัตร', 300)];
  // A `Map` keeps a name's first position but its last value, so "บัตร 300" comes first.
  expect(idsOf(uniqueByName(prizes))).toEqual(['บัตร 300', 'ร่ม 400']);
});
