/**
 * Images for the reward game: the gift boxes and the tutorial. The app renders the parts of a box on top of each other,
 * so their images all measure 200 by 170 units.
 */
import {at, centredText, circle} from './compose';
import {confetti, type Drawing, rays, sweep} from './grounds';
import {inked, WHITE} from './paint';

const STAGE = '#343434';
const SHADE = '#2c1018';

const down = (id: string, ...colours: string[]) => sweep(id, colours, 'x2="0" y2="1"');
const across = (id: string, ...colours: string[]) => sweep(id, colours, '');
/** Returns a radial gradient that fades out towards its edge. */
const glow = (id: string, colour: string, strength: number, rest = '') =>
  `<radialGradient id="${id}" ${rest}><stop stop-color="${colour}" stop-opacity="${strength}"/><stop offset="1" stop-color="${colour}" stop-opacity="0"/></radialGradient>`;

const defs = [
  down('front', '#e4e5ec', '#ffffff', '#e9eaf1', '#cfd2de'),
  down('lid', '#ffffff', '#dfe1ea'),
  down('lidTop', '#c9cddb', '#e9ebf2'),
  down('inside', '#7b7d8b', '#fff0b8'),
  across('satin', '#c50f20', '#ff5f69', '#f41f2c', '#b30b1b'),
  down('bow', '#ff737b', '#f41f2c', '#b90c1c'),
  down('rim', '#ffe9a6', '#e39a12'),
  down('seal', '#ff5b65', '#cf0f1f'),
  glow('spot', WHITE, 0.34),
].join('');

/** The inside of a gift box's back wall, which is visible without the lid. */
const back =
  '<path d="M15 84 31 64H169L185 84Z" fill="url(#inside)" stroke="#fff" stroke-width="3" stroke-linejoin="round"/>';

/** The front of a gift box, with a ribbon and a seal. The app shows the box's number on the seal. */
const front =
  `<path d="M14 84H186L182 160Q181.600 166 175 166H25Q18.400 166 18 160Z" fill="url(#front)"/>` +
  `<path d="M84 84H116V166H84Z" fill="url(#satin)"/><path d="M14 84H186L185.500 94H14.500Z" fill="${SHADE}" opacity=".18"/>` +
  circle(100, 127, 35, SHADE, 'opacity=".22"') +
  circle(100, 125, 35, 'url(#rim)') +
  circle(100, 125, 30, 'url(#seal)');

const half =
  '<path d="M98 46C88 52 76 56 62 58L70 66 64 76C84 74 98 66 106 50Z" fill="#c20e1e"/><path d="M100 47C92 20 58 0 42 13S50 53 100 47Z" fill="url(#bow)"/>' +
  '<path d="M92 43C82 27 63 15 54 21S64 43 92 43Z" fill="#9d0817" opacity=".75"/><path d="M49 14C60 7 80 19 88 30" fill="none" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".6"/>';
const lid =
  '<path d="M6 67 26 47Q27 46 29 46H171Q173 46 174 47L194 67Z" fill="url(#lidTop)"/><path d="M86 46H114L117 67H83Z" fill="#c8101f"/>' +
  '<path d="M5 70Q5 66 9 66H191Q195 66 195 70V86Q195 91 190 91H10Q5 91 5 86Z" fill="url(#lid)"/><path d="M83 66H117V91H83Z" fill="url(#satin)"/>' +
  `${half}<g transform="translate(200 0) scale(-1 1)">${half}</g>` +
  '<rect x="87" y="31" width="26" height="25" rx="10" fill="url(#satin)"/><path d="M93 36H103" stroke="#fff" stroke-width="3" stroke-linecap="round" opacity=".55"/>';

const closed = front + lid;
const part = (drawing: string): Drawing => ({drawing, defs});
export const [gift, giftBack, giftFront, giftLid] = [closed, back, front, lid].map(part);

const shadow = (x: number, y: number, width: number) =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${width / 20}" fill="#000" opacity=".4"/>`;

/** The spotlight on a box, and the box's shadow. */
export const giftLight: Drawing = {
  drawing: `<rect width="125" height="100" fill="url(#spot)"/>${shadow(62.5, 92, 98)}`,
  defs,
};

/** Light rays that rotate behind a prize. */
export const giftRays: Drawing = {
  drawing: rays(150, 150, 150, 14, 'url(#beam)') + circle(150, 150, 110, 'url(#core)'),
  defs:
    glow('beam', '#ffd35c', 0.75, 'gradientUnits="userSpaceOnUse" cx="150" cy="150" r="148"') +
    glow('core', '#fff3c4', 0.9),
};

const placed = (drawing: string, x: number, y: number, width: number, turn = 0) =>
  `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${width / 200}) translate(-100 -166)">${drawing}</g>`;
/** Draws a scene of the tutorial on the game's dark background, 300 by 240 units. */
const scene = (drawing: string, more = ''): Drawing => ({
  drawing: `<clipPath id="stage"><rect width="300" height="240" rx="18"/></clipPath><g clip-path="url(#stage)"><rect width="300" height="240" fill="${STAGE}"/>${drawing}</g>`,
  defs: defs + more,
});

const cells = [0, 1, 2].flatMap((row) =>
  [0, 1, 2].map(
    (column) =>
      `<g transform="translate(${column * 100} ${row * 80})"><rect width="100" height="80" fill="url(#spot)" stroke="#fff"/>${shadow(50, 72, 76)}${placed(closed, 50, 72, 78)}${centredText(`${row * 3 + column + 1}`, 50, 63.5, 18, WHITE)}</g>`,
  ),
);
/** The three scenes of the tutorial: choose a box, wait, win. */
export const choosing = scene(cells.join('') + at(inked('hand-pointing', 'amber', WHITE), 172, 158, 84));
export const waitingForPrize = scene(
  `<rect width="300" height="240" fill="url(#spot)"/>${shadow(150, 214, 150)}${placed(closed, 150, 212, 150, -9)}` +
    '<path d="M52 128q-14 24 0 48M36 116q-22 36 0 72M248 128q14 24 0 48M264 116q22 36 0 72" fill="none" stroke="#ff5b65" stroke-width="5" stroke-linecap="round"/>' +
    centredText('?', 76, 78, 44, '#ff737b', 800) +
    centredText('?', 150, 66, 60, '#ffd35c', 800) +
    centredText('?', 224, 78, 44, '#ff737b', 800),
);
export const winning = scene(
  `<g transform="translate(0 -48)">${giftRays.drawing}</g>${confetti(300, 210, 40, {clear: 66, size: 9})}${shadow(150, 226, 130)}${placed(back, 150, 224, 130)}` +
    `${at(inked('trophy', 'gold', '#ffe08a', '#8a5a00'), 150, 98, 118)}${placed(front, 150, 224, 130)}<g transform="translate(252 208) rotate(22) scale(.42) translate(-100 -68)">${lid}</g>`,
  giftRays.defs,
);
