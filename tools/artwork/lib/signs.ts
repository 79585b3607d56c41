/** Additional icons in the style of the Phosphor icons. Unless stated otherwise, they fit a square of 256 units. */
import {at, bahtCoin, centredText, circle, over} from './compose';
import {INK, inked, plain, RED, type Tone, tinted, tone, WHITE} from './paint';

export const PALE = '#ffe6e8';

export const strokedPath = (path: string, colour = INK, width = 12, fill = 'none') =>
  `<path d="${path}" fill="${fill}" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const outlined = `stroke="${INK}" stroke-width="12"`;

export const headAndShoulders = (body: Tone = 'red') =>
  strokedPath(
    'M36 212C36 172 76 148 128 148S220 172 220 212C220 218 216 222 210 222H46C40 222 36 218 36 212Z',
    INK,
    12,
    tone(body),
  ) + circle(128, 82, 46, PALE, outlined);

export const people = () =>
  over(
    at(headAndShoulders(), 60, 112, 150) + at(headAndShoulders(), 196, 112, 150),
    circle(128, 116, 52, '#000') +
      '<path d="M36 236C36 192 76 160 128 160S220 192 220 236Z" stroke-width="12" stroke-linejoin="round"/>',
    at(headAndShoulders(), 128, 142, 196),
  );

/** Draws a person with a headset. */
export const staff = () =>
  headAndShoulders() +
  circle(112, 82, 6, INK) +
  circle(144, 82, 6, INK) +
  strokedPath('M116 100q12 9 24 0', INK, 7) +
  strokedPath('M74 88V76a54 54 0 0 1 108 0V88') +
  strokedPath('M182 104c0 18-14 26-34 26', INK, 10) +
  `<rect x="60" y="76" width="24" height="38" rx="10" fill="${RED}" ${outlined}/><rect x="172" y="76" width="24" height="38" rx="10" fill="${RED}" ${outlined}/>`;

/** Draws a document with the file type on a coloured label. */
export const fileOf = (kind: string, face: Tone) =>
  strokedPath('M60 28H152L204 80V216a12 12 0 0 1-12 12H60a12 12 0 0 1-12-12V40A12 12 0 0 1 60 28Z', INK, 12, PALE) +
  strokedPath('M152 28V80H204', INK, 12, WHITE) +
  `<rect x="16" y="112" width="188" height="84" rx="18" fill="${tone(face)}" ${outlined}/>${centredText(kind, 110, 177, 62, WHITE, 800)}`;

/** Draws a document with lines of text. */
export const sheet = () =>
  strokedPath(
    'M60 28H152L208 84V216a12 12 0 0 1-12 12H60a12 12 0 0 1-12-12V40A12 12 0 0 1 60 28Z',
    INK,
    12,
    tone('red'),
  ) +
  strokedPath('M152 28V84H208', INK, 12, PALE) +
  strokedPath('M92 136H164M92 172H164');

export const medal = (metal: Tone, ribbon: Tone = 'red') =>
  strokedPath('M84 148 64 236 128 206 192 236 172 148Z', INK, 12, tone(ribbon)) +
  circle(128, 100, 72, tone(metal), outlined) +
  at(plain('star', WHITE, 'fill'), 128, 98, 96);

export const burningHouse =
  inked('house-simple') +
  at(
    `<path d="M132 8C150 50 214 84 214 152a86 86 0 0 1-172 0C42 110 66 88 82 64 92 84 104 92 112 92 126 72 134 44 132 8Z" fill="${tone('amber')}" stroke="${INK}" stroke-width="24" stroke-linejoin="round"/>`,
    128,
    152,
    110,
  );

export const bars = `<path d="M48 136H96V208H48Z" fill="${tone('amber')}"/><path d="M96 88H152V208H96Z" fill="#ff9aa0"/><path d="M152 40H208V208H152Z" fill="${tone('red')}"/>${strokedPath('M48 208V136H96M96 208V88H152M152 208V40H208V208M32 208H224')}`;

/** A chart of rising sales. */
export const risingSalesChart =
  `<path d="M40 172 96 116 140 148 208 72V208H40Z" fill="#ffc9cd"/>` +
  strokedPath('M32 40V208H224') +
  strokedPath('M48 164 96 116 140 148 204 76', RED, 18) +
  strokedPath('M160 68H212V120', RED, 18);

export const healthyHeart = inked('heart') + at(plain('plus', WHITE, 'bold'), 128, 124, 130);

/** A shield between two circular arrows. */
export const renewed =
  strokedPath('M42 120A88 88 0 0 1 196 72M214 136A88 88 0 0 1 60 184', INK, 14) +
  strokedPath('M200 28V76H152M56 228V180H104', INK, 14) +
  at(inked('shield-check'), 128, 128, 122);

/** The stages of a job: two done, one to come. */
export const stagesWithCheckMarks =
  strokedPath('M56 60V196', INK, 12) +
  [48, 128, 208]
    .map(
      (y, i) =>
        circle(56, y, 26, i < 2 ? tone('red') : PALE, outlined) +
        (i < 2 ? strokedPath(`M45 ${y}l8 8 14-15`, WHITE, 8) : ''),
    )
    .join('') +
  [48, 128, 208]
    .map(
      (y, i) =>
        `<rect x="108" y="${y - 22}" width="${[120, 96, 120][i]}" height="44" rx="14" fill="${i < 2 ? '#ffb3b8' : PALE}" ${outlined}/>`,
    )
    .join('');

export const luckyWheel =
  circle(128, 136, 96, PALE, outlined) +
  Array.from({length: 8}, (_, i) => {
    const [x, y, nextX, nextY] = [i, i + 1].flatMap((n) => {
      const turn = (n * Math.PI) / 4 + Math.PI / 8;
      return [128 + 90 * Math.cos(turn), 136 + 90 * Math.sin(turn)];
    });
    return `<path d="M128 136L${x} ${y}A90 90 0 0 1 ${nextX} ${nextY}Z" fill="${[tone('red'), PALE, tone('amber'), PALE][i % 4]}"/>`;
  }).join('') +
  circle(128, 136, 96, 'none', outlined) +
  circle(128, 136, 20, WHITE, outlined) +
  strokedPath('M108 16H148L128 60Z', INK, 12, tone('red'));

/** A pen and a signature. */
export const penAndSignature =
  strokedPath('M28 220c20-28 34-30 34-12s16 14 26 2 18-8 20 0 20 10 36 2H228', INK, 12) +
  at(inked('pen-nib'), 150, 96, 184);

/** A hand that receives a coin. */
export const commission = inked('hand-coins') + circle(184, 72, 58, INK) + bahtCoin(184, 72, 46);

export const editing = `<path d="M48 48H160L208 100V208H48Z" fill="${PALE}"/>${inked('note-pencil')}`;

const code = (x: number, y: number, size: number, colour: string) => at(plain('qr-code', colour, 'bold'), x, y, size);

/** The heading of a Thai QR code, in white for a dark background; 853 by 256 units. */
export const thaiQrHeading =
  code(128, 128, 240, WHITE) +
  centredText('THAI QR', 540, 138, 138, WHITE, 800, 'textLength="520"') +
  centredText('PAYMENT', 540, 216, 66, WHITE, 600, 'textLength="516"');

/** The name "PromptPay" next to two opposite arrows, 896 by 256 units. */
export const promptPay =
  `<rect x="20" y="28" width="200" height="200" rx="52" fill="#00427a"/>` +
  strokedPath('M64 104H176L144 72M176 152H64L96 184', WHITE, 20) +
  centredText('PromptPay', 566, 168, 122, '#00427a', 700, 'textLength="600"');

/** A credit card with a clock, for card payments by instalments. */
export const cardByMonth = over(
  at(tinted('credit-card', WHITE), 116, 116, 240),
  circle(190, 184, 62, '#000', 'stroke="none"'),
  at(plain('clock', WHITE, 'bold'), 190, 184, 118),
);

/** Draws a calendar page with an icon. */
export const leaf = (sign: string) => inked('calendar-blank') + sign;

/** Draws a checkbox, ticked or empty. */
export const box = (ticked: boolean) =>
  ticked
    ? `<rect x="24" y="24" width="208" height="208" rx="52" fill="${tone('green')}"/>${at(plain('check', WHITE, 'bold'), 128, 130, 170)}`
    : `<rect x="32" y="32" width="192" height="192" rx="46" fill="#fff" stroke="#b6b6b6" stroke-width="18"/>`;
