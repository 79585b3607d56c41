import {gradient, renderPng, svg, svgText} from '../drawing/svg';

const voucher = (id: string, from: string, to: string, amount: string, sign: string) => `
  <defs>${gradient(id, from, to)}</defs>
  <g transform="rotate(-8 100 100)">
    <path d="M22 52h156a8 8 0 0 1 8 8v22a18 18 0 0 0 0 36v22a8 8 0 0 1-8 8H22a8 8 0 0 1-8-8v-22a18 18 0 0 0 0-36V60a8 8 0 0 1 8-8z" fill="url(#${id})"/>
    <path d="M127 62v76" stroke="#FFFFFF" stroke-width="3" stroke-dasharray="7 7" opacity="0.8"/>
    ${svgText({text: amount, x: 24, y: 62, size: 58, bold: true, colour: '#FFFFFF', width: 100, align: 'center'})}
    ${svgText({text: 'บาท', x: 24, y: 108, size: 22, bold: true, colour: '#FFFFFF', width: 100, align: 'center'})}
    <g transform="translate(134 82)" fill="#FFFFFF">${sign}</g>
  </g>`;

/** SVG content of the reward images, keyed by the value of the reward. `empty` is for plays that win nothing. */
const rewards: Record<string, string> = {
  9500: `
    <defs>${gradient('g', '#FFE88A', '#E29A0B')}${gradient('d', '#F6C236', '#B9720A')}</defs>
    <path d="M40 66Q100 142 160 66" fill="none" stroke="url(#d)" stroke-width="13" stroke-linecap="round" stroke-dasharray="2 15"/>
    <path d="M62 112h76l22 52H40z" fill="url(#g)"/><path d="M40 164h120v14H40z" fill="url(#d)"/>
    <path d="M74 122h52l12 30H62z" fill="none" stroke="#B9720A" stroke-width="3" opacity="0.6"/>
    ${svgText({text: '1 สลึง', x: 40, y: 122, size: 28, bold: true, colour: '#8A5205', width: 120, align: 'center'})}
    <path d="M152 26l6 16 16 6-16 6-6 16-6-16-16-6 16-6zM40 22l4 11 11 4-11 4-4 11-4-11-11-4 11-4z" fill="#FFD34D"/>`,
  500: voucher(
    'b',
    '#3FB4F0',
    '#1C62C9',
    '500',
    '<path d="M2 2h18v30H2z"/><path d="M22 8l8 7v13a4 4 0 0 1-8 0V18h-2v-4h5z" opacity="0.85"/>',
  ),
  100: voucher(
    'c',
    '#FF8A5C',
    '#E8344A',
    '100',
    '<path d="M1 12h30v6H1zM3 20h11v14H3zM18 20h11v14H18z"/><path d="M16 11C8 12 4 6 8 3s8 2 8 8c0-6 4-11 8-8s0 9-8 8z" opacity="0.85"/>',
  ),
  empty: `
    <defs>${gradient('e', '#C9D2DE', '#8C99AB')}</defs>
    <circle cx="100" cy="100" r="68" fill="url(#e)"/>
    <circle cx="76" cy="88" r="9" fill="#FFFFFF"/><circle cx="124" cy="88" r="9" fill="#FFFFFF"/>
    <path d="M70 134q30-28 60 0" fill="none" stroke="#FFFFFF" stroke-width="9" stroke-linecap="round"/>`,
};

/** Draws the image of a reward on a transparent background. Returns `undefined` if there is no such reward. */
export const rewardPicture = (name: string) =>
  name in rewards ? renderPng(svg(200, 200, rewards[name]), 400) : undefined;

/** Confetti that looks random, but is the same each time. */
const confetti = Array.from({length: 46}, (_, index) => {
  const x = (index * 167) % 375;
  const y = (index * 251) % 812;
  const colour = ['#FFD34D', '#FFFFFF', '#FF9AA2', '#FFB84D'][index % 4];
  const turn = (index * 47) % 180;
  return index % 3
    ? `<rect x="${x}" y="${y}" width="5" height="10" rx="1.5" fill="${colour}" opacity="0.5" transform="rotate(${turn} ${x} ${y})"/>`
    : `<circle cx="${x}" cy="${y}" r="3" fill="${colour}" opacity="0.55"/>`;
}).join('');

/** Twelve light rays. One points straight down, so that no edge runs down the middle of the screen. */
const rays = Array.from(
  {length: 12},
  (_, index) => `<path d="M0 0-109 900H109Z" transform="translate(187.5 446) rotate(${30 * index})"/>`,
).join('');

/** Draws the background of the game screens, with rays of light and confetti. */
export const gameBackground = () =>
  renderPng(
    svg(
      375,
      812,
      `<defs>
        <radialGradient id="r" cx="0.5" cy="0.55" r="0.75"><stop stop-color="#FF7A63"/><stop offset="0.45" stop-color="#E4273B"/><stop offset="1" stop-color="#8E0C28"/></radialGradient>
      </defs>
      <rect width="375" height="812" fill="url(#r)"/>
      <g fill="#FFFFFF" opacity="0.07">${rays}</g>
      ${confetti}`,
    ),
    1125,
  );
