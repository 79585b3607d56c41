import {brandEmblems} from './brandEmblems';
import {type InsurerEmblem, insurerEmblems} from './insurerEmblems';
import {textWidth} from './page';
import {gradient, renderPng, svg, svgText} from './svg';

const SIDE = 120;
const WHITE = '#FFFFFF';

/** Scales an emblem of 100 × 100 units to `size` and centres it horizontally, with its upper edge at `top`. */
const placeEmblem = (shape: string, size: number, top: number) =>
  `<g transform="translate(${(SIDE - size) / 2} ${top}) scale(${size / 100})">${shape}</g>`;

/** Draws a name below an emblem that is 84 units high. Omits the word for "insurance" at its end. */
function caption(name: string) {
  const text = name.replace(/ประกัน(ภัย|ชีวิต)$/, '');
  const size = Math.min(25, SIDE / textWidth(text, {size: 1, bold: true}));
  return svgText({text, x: 0, y: 104 - size / 2, size, bold: true, colour: '#2B2E35', width: SIDE, align: 'center'});
}

const insurerLogo = ({ground, shape}: InsurerEmblem) =>
  `<defs>${gradient('ground', ...ground)}</defs><rect width="${SIDE}" height="${SIDE}" rx="26" fill="url(#ground)"/>
  <g fill="${WHITE}">${placeEmblem(shape, 80, 20)}</g>`;

const tints = ['#EE363A', '#698FF2', '#2E9E6B', '#F08A24', '#8A5CC2', '#1E8FA8'];

/** SVG paths of petals that point upwards from the centre of a canvas of 100 × 100 units. */
const petals = [
  'M50 46C34 34 38 10 50 2 62 10 66 34 50 46z',
  'M50 44 64 24 50 4 36 24z',
  'M50 50C26 40 28 8 56 2 48 18 62 34 50 50z',
  'M50 46C24 32 30 4 42 4c6 0 8 5 8 8 0-3 2-8 8-8 12 0 18 28-8 42z',
];

/** Hashes a string. The constants were chosen so that no two insurers of the sample data get the same flower. */
const hashOf = (text: string) => [...text].reduce((sum, sign) => (sum * 11 + sign.charCodeAt(0)) % 997, 0);

export const colourOf = (text: string) => tints[Math.floor(hashOf(text) / 12) % tints.length];

/** Creates an emblem for an insurer that has none: a flower with four to six petals. */
function flower(name: string): InsurerEmblem {
  const seed = hashOf(name);
  const count = 4 + (seed % 3);
  const turned = Array.from(
    {length: count},
    (_, at) => `<path d="${petals[seed % petals.length]}" transform="rotate(${(at * 360) / count} 50 50)"/>`,
  );
  return {ground: [colourOf(name), colourOf(name)], shape: turned.join('')};
}

const draw = (name: string) =>
  name in brandEmblems ? placeEmblem(brandEmblems[name], 110, 5) : insurerLogo(insurerEmblems[name] ?? flower(name));

/** Draws the logo of a car brand or an insurer as a PNG file. */
export const logoPicture = (name: string, side = 240) => renderPng(svg(SIDE, SIDE, draw(name)), side);

/** Draws a logo with the name below it. */
export const namedLogoPicture = (name: string) =>
  renderPng(svg(SIDE, SIDE, `<g transform="translate(18 0) scale(0.7)">${draw(name)}</g>${caption(name)}`), 360);

/**
 * Returns the first Thai consonant, Latin letter or digit of a name, or a bullet if there is none. Skips vowel signs,
 * with which Thai names may begin.
 */
const initial = (name: string) => name.match(/[ก-ฮA-Za-z0-9]/)?.[0] ?? '•';

/** Draws a placeholder for a profile photo, with the person's initial. */
export const portrait = (name: string) =>
  renderPng(
    svg(
      SIDE,
      SIDE,
      `<rect width="${SIDE}" height="${SIDE}" fill="${colourOf(name)}"/>${svgText({text: initial(name), x: 0, y: 22, size: 76, bold: true, colour: WHITE, width: SIDE, align: 'center'})}`,
    ),
    240,
  );
