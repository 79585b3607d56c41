/*
 * Checks how rows of reel symbols are chosen: four equal symbols if an image has the expected
 * name, otherwise a mix that doesn't look like a win.
 */
import {initialRow, reelImageNames, rowForReward} from './reels';

const rewards = (...names: string[]) =>
  names.map((name, id_reward) => ({id_reward, type: '', r_priority: 0, r_name: '', r_img: `${name}.png`}));
const isEqual = (row: string) => new Set(row).size === 1;

// Symbols are positions in the list: "empty" is third, hence "2222". A price matches as a number
// or a string. Of 40 rewards, 36 are kept, and 110 is at position 11, which is "b".
test('returns four equal symbols if an image is named after the price of the reward', () => {
  const pictures = reelImageNames(rewards('gold', '500', 'empty'));
  expect(initialRow(pictures)).toBe('2222');
  expect([rowForReward({price: 500}, pictures), rowForReward({price: '500'}, pictures)]).toEqual(['1111', '1111']);
  const many = reelImageNames(rewards(...Array.from({length: 40}, (_, index) => String(index * 10))));
  expect([many.length, rowForReward({price: 110}, many)]).toEqual([36, 'bbbb']);
});

test('returns a mixed row if no image is named after the price of the reward', () => {
  const pictures = reelImageNames(rewards('gold', '500', 'gold'));
  // With three images, these select positions 0, 1, 2 and 2.
  const chances = [0, 0.4, 0.7, 0.9999];
  for (const first of chances)
    for (const second of chances)
      for (const last of chances) {
        // One number for each of the four reels.
        const drawn = [first, second, first, last];
        const row = rowForReward({price: 9}, pictures, () => drawn.shift()!);
        expect(row).toMatch(/^[012]{4}$/);
        // Compares images rather than symbols, since positions 0 and 2 both show "gold" and "0202"
        // would look like a win.
        expect(isEqual([...row].map((sign) => pictures[Number(sign)][0]).join(''))).toBe(false);
      }
  expect(isEqual(initialRow(pictures, () => 0))).toBe(false);
});
