import type {RewardItem} from '@/core/records/reward';

/** The images on the reels are identified by these characters: the first image by "0", the second by "1" and so on. */
export const SYMBOLS = '0123456789abcdefghijklmnopqrstuvwxyz';
const REELS = 4;

/**
 * Returns the names of the images on the reels: one for each reward in the server's order, up to the number of symbols.
 */
export const reelImageNames = (rewards: readonly RewardItem[]) =>
  rewards.slice(0, SYMBOLS.length).map(({r_img}) => (r_img ?? '').replace(/\.png$/, ''));

const pickRandom = (positions: readonly number[], random: () => number) =>
  positions[Math.floor(random() * positions.length)];

/** Returns a random row in which not all images are the same, if there are different images. */
function mixedRow(images: readonly string[], random: () => number) {
  const all = [...images.keys()];
  const row = Array.from({length: REELS - 1}, () => pickRandom(all, random));
  const [first] = row;
  const others = all.filter((position) => images[position] !== images[first]);
  const isEqual = row.every((position) => images[position] === images[first]);
  return [...row, pickRandom(isEqual && others.length ? others : all, random)]
    .map((position) => SYMBOLS[position])
    .join('');
}

const equalRow = (image: string, images: readonly string[]) => SYMBOLS.charAt(images.indexOf(image)).repeat(REELS);

/** Returns the row before the first play: the "empty" image on all reels, or a mixed row if there is no such image. */
export const initialRow = (images: readonly string[], random = Math.random) =>
  equalRow('empty', images) || mixedRow(images, random);

/**
 * Returns the row at which the reels stop: the image named after the reward's price on all reels, or a mixed row if
 * there is no such image.
 */
export const rowForReward = ({price}: Pick<RewardItem, 'price'>, images: readonly string[], random = Math.random) =>
  equalRow(String(price), images) || mixedRow(images, random);
