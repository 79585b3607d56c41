import {at, circle} from './compose';
import {emblem} from './logos';

/** A drawing, and the definitions of its own gradients. `documentOf` adds the gradients that all drawings share. */
export interface Drawing {
  drawing: string;
  defs?: string;
}

/** Returns a linear gradient with evenly spaced colours. */
export const sweep = (id: string, colours: readonly string[], direction: string) =>
  `<linearGradient id="${id}" ${direction}>${colours
    .map((colour, i) => `<stop offset="${i / (colours.length - 1)}" stop-color="${colour}"/>`)
    .join('')}</linearGradient>`;

const ACROSS = 'x1="0" y1="0" x2="1" y2="0"';
const DOWN = 'x1="0" y1="0" x2="0" y2="1"';

const ground = (
  width: number,
  height: number,
  colours: readonly string[],
  direction: string,
  over: string,
): Drawing => ({
  defs: sweep('ground', colours, direction),
  drawing: `<rect width="${width}" height="${height}" fill="url(#ground)"/>${over}`,
});

/** Draws slightly lighter areas with slanted edges, like the arms of the K in the emblem. */
const facets = (width: number, height: number) => {
  const foot = width * 0.58;
  const second = foot + height * 0.5;
  const below = 2 * height;
  return (
    `<g fill="#fff"><path d="M${foot - height * 0.95} ${below} ${foot + height * 0.95} 0H${width}V${below}Z" opacity=".07"/>` +
    `<path d="M${second - (width - second) / 0.9} ${below} ${width} ${height * 0.1}V${below}Z" opacity=".08"/>` +
    `<path d="M0 0H${height * 0.9}L0 ${height * 0.8}Z" opacity=".05"/></g>`
  );
};

/** Draws a background with a horizontal gradient and `facets`. */
export const facetted = (width: number, height: number, colours: readonly string[], over = '') =>
  ground(width, height, colours, ACROSS, facets(width, height) + over);

/**
 * Draws a `facetted` background that fades to the colour `foot` between `from` and `to`, measured from the top. The
 * element below it continues in this colour.
 */
export const fadingBar = (
  width: number,
  height: number,
  colours: readonly string[],
  {foot, from, to}: {foot: string; from: number; to: number},
): Drawing => {
  const {defs, drawing} = facetted(
    width,
    height,
    colours,
    `<rect width="${width}" height="${height}" fill="url(#foot)"/>`,
  );
  const fade = `<linearGradient id="foot" gradientUnits="userSpaceOnUse" x1="0" y1="${from}" x2="0" y2="${to}"><stop stop-color="${foot}" stop-opacity="0"/><stop offset="1" stop-color="${foot}"/></linearGradient>`;
  return {defs: `${defs}${fade}`, drawing};
};

export const shaded = (width: number, height: number, colours: readonly string[], over = '') =>
  ground(width, height, colours, DOWN, over);

/** Draws light rays from a point. If `count` is even, none has an edge that points straight up or down. */
export const rays = (x: number, y: number, reach: number, count: number, fill: string) =>
  Array.from({length: count}, (_, i) => {
    const [from, to] = [i - 0.25, i + 0.25].map((n) => (n / count) * 2 * Math.PI);
    return `<path d="M${x} ${y}L${x + reach * Math.cos(from)} ${y + reach * Math.sin(from)} ${x + reach * Math.cos(to)} ${y + reach * Math.sin(to)}Z" fill="${fill}"/>`;
  }).join('');

/** Returns a random number generator with a fixed seed, so that each run draws the same confetti. */
const createRandom =
  (seed = 7) =>
  () => {
    seed = (seed + 0x6d2b79f5) | 0;
    let mixed = Math.imul(seed ^ (seed >>> 15), 1 | seed);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };

const pieces = ['#ffd35c', '#ffffff', '#ffb3b8', '#8db4ff', '#7fe3a1'];

/** Draws confetti, with an empty circle of radius `clear` in the centre. */
export const confetti = (
  width: number,
  height: number,
  count: number,
  {colours = pieces, clear = 0, size = 9} = {},
) => {
  const next = createRandom();
  let drawing = '';
  for (let placed = 0; placed < count; ) {
    const [x, y] = [width, height].map((length) => size + next() * (length - 2 * size));
    const turn = next() * 360;
    const kind = next();
    if (Math.hypot(x - width / 2, y - height / 2) < clear) continue;
    const fill = colours[placed++ % colours.length];
    drawing +=
      kind < 0.35
        ? circle(x, y, size * 0.42, fill)
        : `<rect x="${-size / 2}" y="${-size / 4}" width="${size}" height="${size / 2}" rx="${size / 8}" fill="${fill}" transform="translate(${x} ${y}) rotate(${turn})"/>`;
  }
  return drawing;
};

/** Draws emblems in staggered rows. None is cut off at the edges if `width` and `height` are multiples of `step`. */
export const emblemRows = (width: number, height: number, step: number, colour: string) => {
  const one = emblem(colour);
  let drawing = '';
  for (let row = 0; row * step < height; row++)
    for (let column = 0; column * step < width; column++)
      drawing += at(one, column * step + step * (row % 2 ? 0.75 : 0.25), row * step + step / 2, step * 0.34);
  return drawing;
};
