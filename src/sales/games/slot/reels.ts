import type {RewardItem} from '@/core/records/reward';

/** The characters that stand for the images on the reels: "0" for the first image, "1" for the second, and so on. */
export const SYMBOLS = '0123456789abcdefghijklmnopqrstuvwxyz';
const REELS = 4;

/** Returns the names of the images on the reels: one for each reward, up to the length of `SYMBOLS`. */
export const reelImageNames = (rewards: readonly RewardItem[]) =>
  rewards.slice(0, SYMBOLS.length).map(({r_img}) => (r_img ?? '').replace(/\.png$/, ''));

const pickRandom = (positions: readonly number[], random: () => number) =>
  positions[Math.floor(random() * positions.length)];

/** Returns a row of random images that aren't all the same, if possible. */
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

/** Returns the row before the first play: the image "empty" on all reels, or mixed images if it doesn't exist. */
export const initialRow = (images: readonly string[], random = Math.random) =>
  equalRow('empty', images) || mixedRow(images, random);

/**
 * Returns the row at which the reels stop: the same image on all reels, named after the reward's price. If there is no
 * such image, the images are mixed.
 */
export const rowForReward = ({price}: Pick<RewardItem, 'price'>, images: readonly string[], random = Math.random) =>
  equalRow(String(price), images) || mixedRow(images, random);
