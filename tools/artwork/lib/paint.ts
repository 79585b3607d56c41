import {area, inside, lines} from './glyph';

/** The colour of dark lines. Its warm tint suits the red. */
export const INK = '#3b2a33';
export const RED = '#f41f2c';
export const WHITE = '#ffffff';

const tones = {
  red: ['#ff7078', '#f41f2c'],
  amber: ['#ffd35c', '#ffa115'],
  green: ['#4fd981', '#00b02a'],
  blue: ['#8db4ff', '#4678e6'],
  violet: ['#b9a2ff', '#7b57e8'],
  grey: ['#c9c9d1', '#9a9aa6'],
  gold: ['#ffe08a', '#e8a317'],
  silver: ['#eef1f6', '#a9b2c0'],
  bronze: ['#f2c49b', '#bd7440'],
  night: ['#5a6a9c', '#374c97'],
  pink: ['#fff1f2', '#ffd9dc'],
  mist: ['#f5f5f8', '#e6e6ec'],
  white: ['#ffffff', '#ffffff'],
} as const;

export type Tone = keyof typeof tones;

/** Returns a fill with a vertical gradient, from the light to the full colour of a tone. */
export const tone = (name: Tone) => `url(#${name})`;

const gradients = Object.entries(tones)
  .map(
    ([name, [top, bottom]]) =>
      `<linearGradient id="${name}" x1="0" y1="0" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>`,
  )
  .join('');

/** Wraps a drawing of `width` by `height` units in an SVG document that defines the gradients of all tones. */
export const documentOf = (drawing: string, width = 256, height = 256, defs = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}"><defs>${gradients}${defs}</defs>${drawing}</svg>`;

/** Draws an icon with dark lines, filled with a colour in some areas and with a pale tint in the others. */
export const inked = (name: string, body: Tone = 'red', pale = '#ffe6e8', line = INK) =>
  `<g fill="${pale}">${inside(name)
    .map((shape) => `<path d="${shape}"/>`)
    .join('')}</g><path d="${area(name)}" fill="${tone(body)}"/><path d="${lines(name)}" fill="${line}"/>`;

/** Draws an icon in one colour, with a translucent fill. */
export const tinted = (name: string, colour = RED) =>
  `<path d="${area(name)}" fill="${colour}" opacity=".2"/><path d="${lines(name, 'regular')}" fill="${colour}"/>`;

export const plain = (name: string, colour = WHITE, weight: 'regular' | 'bold' | 'fill' = 'regular') =>
  `<path d="${lines(name, weight)}" fill="${colour}"/>`;
