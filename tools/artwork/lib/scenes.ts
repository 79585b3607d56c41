/** Illustrations, measured in points. */
import {at, badge, bahtCoin, centredText, circle} from './compose';
import {confetti} from './grounds';
import {INK, inked, plain, RED, type Tone, tone, WHITE} from './paint';
import {man} from './people';
import {sideCar} from './sideCar';
import {PALE} from './signs';

const SKY = '#ffeeef';
const HILL = '#ffd9dc';
const LINE = 2.6;
/**
 * `confetti` takes these in turn, so pieces 0 and 4 are both red.
 */
const party = [RED, '#ffa115', '#698ff2', '#2fc46a'];

/**
 * Default for the `rest` parameter of `shape` and `box`. Passing '' there gives no outline, and
 * any other string replaces these attributes as a whole.
 */
const ink = `stroke="${INK}" stroke-width="${LINE}" stroke-linejoin="round" stroke-linecap="round"`;
const shape = (path: string, fill = 'none', rest = ink) => `<path d="${path}" fill="${fill}" ${rest}/>`;
const box = (x: number, y: number, width: number, height: number, radius: number, fill: string, rest = ink) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${fill}" ${rest}/>`;
export const moved = (drawing: string, x: number, y: number, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;

const cloud = (x: number, y: number, scale = 1) =>
  moved(`<path d="M8 24a10 10 0 0 1 2-20 14 14 0 0 1 26-2 11 11 0 0 1 8 22Z" fill="#fff"/>`, x, y, scale);
/**
 * Grows upwards from `foot`, the y of the ground. The crown's fill hides the trunk behind it, so
 * the last path draws the trunk again, with a branch, on top.
 */
const tree = (x: number, foot: number, height: number) =>
  shape(`M${x} ${foot}V${foot - height * 0.6}`) +
  `<ellipse cx="${x}" cy="${foot - height * 0.66}" rx="${height * 0.27}" ry="${height * 0.36}" fill="#8fdcae" ${ink}/>` +
  shape(`M${x} ${foot}V${foot - height * 0.62}M${x} ${foot - height * 0.42}l${height * 0.1} ${-height * 0.1}`);
/**
 * Fills the grid row by row: with 4 columns, pane 5 is in column 1 of row 1. The steps of 10
 * across and 13 down must match the sizes computed in `tower`.
 */
const panes = (x: number, y: number, columns: number, rows: number) =>
  Array.from({length: columns * rows}, (_, i) =>
    box(x + (i % columns) * 10, y + Math.floor(i / columns) * 13, 5, 7, 1, '#fff', ''),
  ).join('');
const tower = (x: number, foot: number, columns: number, rows: number, fill: string) => {
  // Leaves 6 units of wall on both sides of the panes. With 4 columns the width is 47, and the
  // last pane ends at 6 + 30 + 5 = 41.
  const width = columns * 10 + 7;
  const height = rows * 13 + 12;
  return box(x, foot - height, width, height, 2, fill) + panes(x + 6, foot - height + 8, columns, rows);
};
/**
 * `x` is the left end of the roof, which is 56 wide and overhangs the 44 wide wall by 6 on each
 * side. The roof starts 2 units below the top of the wall and covers that edge.
 */
const cottage = (x: number, foot: number) =>
  box(x + 6, foot - 30, 44, 30, 1, WHITE) +
  shape(`M${x} ${foot - 28}L${x + 28} ${foot - 54} ${x + 56} ${foot - 28}Z`, tone('red')) +
  box(x + 22, foot - 18, 12, 18, 1, tone('amber'));
const road = (width: number, y: number) =>
  `<path d="M10 ${y}H${width - 10}" stroke="${INK}" stroke-width="${LINE}" stroke-linecap="round"/>`;
/**
 * Puts y = 197 of the car's own drawing on `foot` at every scale. At 0.28 with `foot` 88, the
 * drawing starts at 88 - 55.16 = 32.84.
 */
const car = (x: number, foot: number, scale: number) => moved(sideCar(), x, foot - 197 * scale, scale);

/** Draws a background with hills and rounded corners. */
const land = (width: number, height: number, foot: number) =>
  `<clipPath id="land"><rect width="${width}" height="${height}" rx="18"/></clipPath><g clip-path="url(#land)"><rect width="${width}" height="${height}" fill="${SKY}"/><path d="M0 ${foot - height * 0.24}Q${width * 0.2} ${foot - height * 0.5} ${width * 0.44} ${foot - height * 0.2}T${width} ${foot - height * 0.34}V${height}H0Z" fill="${HILL}"/></g>`;

/**
 * Land, trees and road share the ground height 86, while the car stands 2 lower, so that it is in
 * front of the road's line. `land` comes first because it paints over the whole area, and its clip
 * path has a fixed id, so a document should contain one `land`.
 */
export const driving =
  land(250, 100, 86) +
  cloud(30, 16) +
  cloud(188, 10, 0.8) +
  tree(36, 86, 40) +
  tree(222, 86, 52) +
  road(250, 86) +
  shape('M44 62H60M36 72H58', 'none', `stroke="#ff9aa0" stroke-width="3" stroke-linecap="round"`) +
  car(72, 88, 0.28);

export const journey =
  land(330, 115, 98) +
  cloud(96, 14) +
  cloud(214, 22, 0.8) +
  cottage(20, 98) +
  tower(262, 98, 4, 5, tone('red')) +
  tree(92, 98, 36) +
  tree(246, 98, 44) +
  road(330, 98) +
  car(118, 100, 0.24);

/**
 * Each tower starts 3 units before the previous one ends, so its wall covers that one's right
 * edge: the first spans 24 to 61 and the second starts at 58. The order of the calls therefore
 * decides which tower is in front.
 */
export const townAndCountry =
  land(380, 145, 124) +
  cloud(120, 20) +
  cloud(268, 26) +
  tower(24, 124, 3, 5, '#ff9aa0') +
  tower(58, 124, 4, 7, tone('red')) +
  tower(102, 124, 3, 4, '#ffb020') +
  tree(250, 124, 46) +
  cottage(272, 124) +
  tree(346, 124, 62) +
  road(380, 124) +
  at(inked('map-pin'), 190, 74, 74);

/**
 * Draws a section of a half circle around (125, 112). `from` and `to` are shares of it, from 0 at
 * the left end to 1 at the right.
 */
const dial = (from: number, to: number, colour: string) => {
  const [x0, y0, x1, y1] = [from, to].flatMap((part) => {
    // Share 0 gives a half turn and the point (47, 112), 0.5 gives the top at (125, 34), and 1
    // gives (203, 112). The sine is subtracted because y points down in SVG.
    const turn = Math.PI * (1 - part);
    return [125 + 78 * Math.cos(turn), 112 - 78 * Math.sin(turn)];
  });
  // The flags 0 and 1 choose the short arc, clockwise. This fits as no section is longer than a
  // half circle.
  return `<path d="M${x0} ${y0}A78 78 0 0 1 ${x1} ${y1}" fill="none" stroke="${colour}" stroke-width="16"/>`;
};
/** A speedometer with the car's mileage. */
export const mileage =
  `<path d="M25 112A100 100 0 0 1 225 112V150a14 14 0 0 1-14 14H39a14 14 0 0 1-14-14Z" fill="#fff" ${ink}/>` +
  dial(0, 0.34, '#7fe3a1') +
  dial(0.34, 0.68, '#ffd35c') +
  dial(0.68, 1, '#ff7078') +
  shape('M125 112 166 66', 'none', `stroke="${INK}" stroke-width="6" stroke-linecap="round"`) +
  circle(125, 112, 10, tone('red'), ink) +
  [...'012500']
    .map(
      (digit, i) =>
        box(56 + i * 23.5, 130, 21, 26, 4, INK, '') + centredText(digit, 66.5 + i * 23.5, 149, 17, WHITE, 600),
    )
    .join('');

/** An ID card, 120 by 78 units. */
const idCard =
  box(0, 0, 120, 78, 9, WHITE) +
  `<path d="M0 20V9A9 9 0 0 1 9 0H111A9 9 0 0 1 120 9V20Z" fill="${tone('red')}" ${ink}/>` +
  `<clipPath id="photo"><rect x="10" y="29" width="34" height="40" rx="4"/></clipPath>${box(10, 29, 34, 40, 4, PALE, '')}<g clip-path="url(#photo)">${at(man, 27, 52, 42)}</g>` +
  [33, 45, 57].map((y, i) => box(54, y, [52, 40, 46][i], 6, 3, '#ffc9cd', '')).join('');

/**
 * The scaled card spans about 154 by 100 units from (44, 30), which places the seal over its lower
 * right corner.
 */
export const verifiedIdCard =
  `<ellipse cx="120" cy="86" rx="112" ry="68" fill="${SKY}"/>` +
  moved(idCard, 44, 30, 1.28) +
  at(plain('seal-check', RED, 'fill'), 190, 124, 58);

/** A phone that scans a face, in front of the person's ID card. */
export const faceCheck =
  circle(115, 118, 100, SKY) +
  moved(idCard, 14, 118, 0.86) +
  box(82, 26, 92, 172, 16, INK, '') +
  box(88, 32, 80, 160, 11, '#fff6f6', '') +
  `<clipPath id="lens"><circle cx="128" cy="104" r="32"/></clipPath>${circle(128, 104, 32, '#ffd9dc')}<g clip-path="url(#lens)">${at(man, 128, 112, 70)}</g>` +
  shape(
    'M92 84V68H108M148 68H164V84M164 124V140H148M108 140H92V124',
    'none',
    `stroke="${RED}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round"`,
  ) +
  box(104, 160, 48, 8, 4, '#ffc9cd', '') +
  box(112, 174, 32, 6, 3, '#ffe0e2', '');

/** A check mark on a green circle, and confetti. Rendered on top of `faceCheck`. */
export const confirmed =
  confetti(230, 230, 34, {clear: 96, colours: party}) +
  circle(176, 172, 36, WHITE) +
  circle(176, 172, 30, tone('green')) +
  at(plain('check', WHITE, 'bold'), 176, 173, 40);

/**
 * The circle has the colour of the ellipse and is drawn after the card, so it looks like a gap cut
 * out of the card's corner. The hourglass has to follow it to stay visible.
 */
export const cardWaiting =
  `<ellipse cx="110" cy="86" rx="104" ry="66" fill="${SKY}"/>` +
  `<g transform="rotate(-8 100 80)">${box(34, 40, 132, 84, 10, tone('red'))}${box(34, 56, 132, 16, 0, INK, '')}${box(46, 84, 24, 18, 4, tone('amber'))}${box(46, 110, 60, 6, 3, '#ffc9cd', '')}</g>` +
  circle(168, 116, 31, SKY) +
  at(inked('hourglass-medium', 'amber', WHITE), 168, 116, 58);

/**
 * `confetti` retries each position that falls within `clear` of the centre. Here positions reach
 * about 80 units from it, so a larger `clear` would keep its loop from ending.
 */
export const discount =
  confetti(130, 125, 18, {clear: 50, colours: party, size: 7}) +
  at(plain('seal', RED, 'fill'), 65, 62, 124) +
  at(plain('percent', WHITE, 'bold'), 65, 62, 62);

/**
 * The knot is at the origin, so `x` and `y` give its position and `size` scales the bow around it.
 * Tails, loops and knot are drawn in this order to let the knot cover the ends of the others.
 */
const bow = (x: number, y: number, size: number) =>
  moved(
    shape('M0 2 -14 26 -4 22 2 6M0 2 14 26 4 22', tone('amber')) +
      shape('M0 0C-12 -22 -36 -20 -34 -2S-12 14 0 0C12 -22 36 -20 34 -2S12 14 0 0Z', tone('amber')) +
      circle(0, 0, 6, tone('amber'), ink),
    x,
    y,
    size,
  );

/**
 * The confetti gets a height of 110 instead of 160, which keeps it above the road. It precedes the
 * car so that no piece lies over it, and the bow comes last to sit on top.
 */
export const prizeCar =
  land(330, 160, 138) +
  confetti(330, 110, 34, {colours: party, size: 8}) +
  road(330, 138) +
  car(53, 141, 0.56) +
  bow(146, 42, 0.9);

/**
 * Both lists of rows must stay equal, since they pair each bullet with its bar. A bar is 6 high
 * and starts at y - 4, so its middle is at y - 1, the centre of the bullet.
 */
export const privacyConsent =
  moved(
    `${box(0, 0, 74, 92, 8, WHITE)}${[18, 32, 46, 60].map((y, i) => box(26, y - 4, [36, 30, 36, 22][i], 6, 3, '#ffc9cd', '')).join('')}${[18, 32, 46, 60].map((y) => circle(16, y - 1, 4, tone('red'))).join('')}`,
    236,
    20,
  ) + at(badge(inked('shield-check'), 'lock-simple', 'amber'), 316, 78, 84);

/**
 * Measures 120 by 68 units from its top left corner. The arcs of radius 12 run against the
 * direction of the corner arcs, so they cut notches into both sides, from y = 22 to 46, centred on
 * the height. The dashed line separates the stub with the star from the part with `sign`.
 */
const voucher = (sign: string, face: string) =>
  shape(
    'M0 8A8 8 0 0 1 8 0H112A8 8 0 0 1 120 8V22a12 12 0 0 0 0 24V60a8 8 0 0 1-8 8H8a8 8 0 0 1-8-8V46a12 12 0 0 0 0-24Z',
    face,
  ) +
  shape('M38 6V62', 'none', `${ink} stroke-dasharray="4 6"`) +
  box(52, 44, 50, 7, 3.5, '#ffc9cd', '') +
  centredText(sign, 77, 37, 30, RED, 800) +
  at(plain('star', '#ffa115', 'fill'), 25, 34, 17);

/** Coupons and coins in the right half of the coupon banner. */
export const coupons =
  `<g transform="translate(214 40) rotate(-14)">${voucher('%', '#ffe9c7')}</g><g transform="translate(228 78) rotate(8)">${voucher('฿', WHITE)}</g>` +
  bahtCoin(226, 142, 16) +
  bahtCoin(346, 50, 13) +
  bahtCoin(200, 40, 9);

/** The floating buttons of the home and profile screens. */
export const couponBubble =
  circle(37.5, 37.5, 36, tone('pink')) +
  `<g transform="translate(9 28) rotate(-12) scale(.46)">${voucher('%', WHITE)}</g>` +
  bahtCoin(54, 50, 10);
/**
 * In each row, y and height add up to 72, such as 52 + 20 and 38 + 34, so the three bars stand on
 * one line. Change both together. The gold bar spans 35 to 55, which centres it under the crown
 * and behind the digit at x = 45.
 */
export const rankingBubble =
  circle(45, 45, 43, tone('pink')) +
  [
    [14, 52, 20, 'silver'],
    [35, 38, 34, 'gold'],
    [56, 58, 14, 'bronze'],
  ]
    .map(([x, y, height, metal]) => box(x as number, y as number, 20, height as number, 2, tone(metal as Tone)))
    .join('') +
  centredText('1', 45, 60, 16, '#8a5a00', 800) +
  at(plain('crown', '#ffa115', 'fill'), 45, 25, 26);
