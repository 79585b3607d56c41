import type {RewardItem} from '@/core/records/reward';

/** The signs that stand for the pictures on the reels. */
export const SIGNS = '0123456789abcdefghijklmnopqrstuvwxyz';
const REELS = 4;

/** The names of the pictures on the reels: one of each reward, in the server's order, for as many as there are signs. */
export const reelPictures = (rewards: readonly RewardItem[]) =>
  rewards.slice(0, SIGNS.length).map(({r_img}) => (r_img ?? '').replace(/\.png$/, ''));

const draw = (positions: readonly number[], random: () => number) => positions[Math.floor(random() * positions.length)];

/** Pictures that aren't all equal. */
function mixedRow(pictures: readonly string[], random: () => number) {
  const all = [...pictures.keys()];
  const row = Array.from({length: REELS - 1}, () => draw(all, random));
  const [first] = row;
  const others = all.filter((position) => pictures[position] !== pictures[first]);
  const isEqual = row.every((position) => pictures[position] === pictures[first]);
  return [...row, draw(isEqual && others.length ? others : all, random)].map((position) => SIGNS[position]).join('');
}

const fourOf = (picture: string, pictures: readonly string[]) => SIGNS.charAt(pictures.indexOf(picture)).repeat(REELS);

/** The row before the first play: no prize. */
export const firstRow = (pictures: readonly string[], random = Math.random) =>
  fourOf('empty', pictures) || mixedRow(pictures, random);

/** The row at which the reels stop. All pictures are equal when one is named after the reward's price. */
export const rowOf = ({price}: Pick<RewardItem, 'price'>, pictures: readonly string[], random = Math.random) =>
  fourOf(String(price), pictures) || mixedRow(pictures, random);
