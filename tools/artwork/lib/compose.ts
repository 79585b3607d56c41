import {plain, RED, type Tone, tone, WHITE} from './paint';

/** Scales a drawing of 256 units to `size`, and centres it on a point. */
export const at = (drawing: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 256})">${drawing}</g>`;

let cuts = 0;
/**
 * Draws `front` on top of `back`. The shape `gap` is cut out of `back`, which leaves a transparent gap around `front`.
 */
export const over = (back: string, gap: string, front: string) => {
  const id = `cut${cuts++}`;
  return `<mask id="${id}" maskUnits="userSpaceOnUse" x="-256" y="-256" width="1024" height="1024"><rect x="-256" y="-256" width="1024" height="1024" fill="#fff"/><g fill="#000" stroke="#000">${gap}</g></mask><g mask="url(#${id})">${back}</g>${front}`;
};

export const circle = (x: number, y: number, r: number, fill: string, rest = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${rest}/>`;

export const centredText = (value: string, x: number, y: number, size: number, fill: string, weight = 700, rest = '') =>
  `<text x="${x}" y="${y}" font-family="Prompt" font-weight="${weight}" font-size="${size}" fill="${fill}" text-anchor="middle" ${rest}>${value}</text>`;

const CORNER = 186;
const moved = (drawing: string) => at(drawing, 118, 118, 236);

/** Adds a small round badge at the lower right corner. */
const marked = (drawing: string, face: string, sign: string) =>
  over(moved(drawing), circle(CORNER, CORNER, 64, '#000', 'stroke="none"'), circle(CORNER, CORNER, 52, face) + sign);

export const badge = (drawing: string, name: string, face: Tone = 'red') =>
  marked(drawing, tone(face), at(plain(name, WHITE, 'bold'), CORNER, CORNER, 72));

/** Draws a coin with the baht symbol. */
export const bahtCoin = (x: number, y: number, r: number, face: Tone = 'amber', sign = WHITE) =>
  circle(x, y, r, tone(face)) + centredText('฿', x, y + r * 0.5, r * 1.4, sign);

export const coin = (drawing: string) => marked(drawing, 'none', bahtCoin(CORNER, CORNER, 52));

/** Adds a magnifying glass at the lower right corner. */
export const searched = (drawing: string) =>
  over(
    moved(drawing),
    '<circle cx="176" cy="176" r="58" stroke="none"/><path d="M204 204 234 234" stroke-width="44" stroke-linecap="round"/>',
    `<circle cx="176" cy="176" r="36" fill="#fff" stroke="${RED}" stroke-width="18"/><path d="M204 204 232 232" stroke="${RED}" stroke-width="22" stroke-linecap="round"/>`,
  );

/** Draws an icon on a coloured circle. */
export const disc = (sign: string, face: Tone, size = 148) =>
  circle(128, 128, 124, tone(face)) + at(sign, 128, 128, size);
