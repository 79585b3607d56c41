/** Draws the app's logos, backgrounds, badges and illustrations. */
import {join} from 'node:path';
import {at, centredText, circle, over} from './lib/compose';
import {confetti, type Drawing, emblemRows, facetted, fadingBar, rays, shaded} from './lib/grounds';
import {emblem, partnerLogo, stackedLogo, wideLogo} from './lib/logos';
import {documentOf, plain, type Tone, tinted, tone, WHITE} from './lib/paint';
import {man, woman} from './lib/people';
import {
  choosing,
  gift,
  giftBack,
  giftFront,
  giftLid,
  giftLight,
  giftRays,
  waitingForPrize,
  winning,
} from './lib/rewardGame';
import {
  cardWaiting,
  confirmed,
  couponBubble,
  coupons,
  discount,
  driving,
  faceCheck,
  journey,
  mileage,
  moved,
  privacyConsent,
  prizeCar,
  rankingBubble,
  townAndCountry,
  verifiedIdCard,
} from './lib/scenes';
import {sideCar} from './lib/sideCar';
import {writePicture} from './lib/writePicture';

/**
 * Composes the larger artwork as SVG and writes each piece as a picture under the images folder,
 * which is found relative to this script. Backgrounds and scenes are drawn directly at their final
 * size, while logos, badges and portraits are drawn on a square of 256 units and scaled down by
 * `square`. Both kinds become a `Picture` in one table. Some drawings bring separate definitions
 * along, and these travel with the drawing until the last statement puts the two into one
 * document.
 */
const folder = join(__dirname, '../../src/resource/images');

/**
 * Adds the size in points to a drawing and its optional `defs`. `fullColour` has no effect on the
 * drawing: it is handed on to `writePicture`. The `picture` helper sets it to false unless an
 * entry asks for it.
 */
interface Picture extends Drawing {
  width: number;
  height: number;
  fullColour?: boolean;
}

/** Returns an image of `width` by `height` points. A unit of the drawing is one point. */
const picture = (width: number, height: number, drawing: string | Drawing, fullColour = false): Picture => ({
  width,
  height,
  fullColour,
  ...(typeof drawing === 'string' ? {drawing} : drawing),
});
/**
 * Scales from the upper left corner and does not centre, unlike `at`, so the drawing has to start
 * at 0, 0. For `logo_kuv_full`, 60 / 256 brings a logo 256 units high to 60 points, and the 150
 * points of width then hold 640 units.
 */
const scaled = (drawing: string, scale: number) => `<g transform="scale(${scale})">${drawing}</g>`;

/**
 * Brings a drawing of 256 units to `width` points, strokes included: at 90 points, a stroke of 6
 * units is about 2.1 points thick. It takes a plain string, so a drawing with its own `defs` has
 * to go through `picture` instead.
 */
const square = (width: number, drawing: string) => picture(width, width, scaled(drawing, width / 256));

/**
 * The two colours shared by `img_navbar`, `img_navbar3` and `img_drawer`. A change shows in all
 * three, while the other backgrounds name their own pairs.
 */
const brandRed = ['#f0222e', '#fb4b55'];
/** The red at the lower end of title bars. The search bars, tab bars and menus below them continue in this red. */
const barFoot = '#E42F3A';
/**
 * The coordinates are in points and fit the 375 by 812 of `img_bg`, so both places have to change
 * together. The two bands rise by 360 over the width of 375, and the corner triangle by 202 over
 * 210. Both slopes are about 0.96, which keeps all edges parallel.
 */
const splash = shaded(
  375,
  812,
  ['#ff4a54', '#e3101e'],
  `<g fill="#fff"><path d="M0 560 375 200V420L0 780Z" opacity=".05"/><path d="M0 812 375 452V812Z" opacity=".05"/><path d="M0 0H210L0 202Z" opacity=".06"/></g>`,
);

/**
 * Draws a background with light rays and confetti. `clear` is the radius of a circle in the centre without confetti.
 */
const party = (width: number, height: number, clear: number) =>
  shaded(
    width,
    height,
    ['#ff5f55', '#d0102a'],
    `<g opacity=".09">${rays(width / 2, height * 0.4, width + height, 16, WHITE)}</g>${confetti(width, height, height / 9, {clear})}`,
  );

/**
 * The order of the shapes matters: the ribbons come first, so that the medal covers their upper
 * ends. `edge` colours the outline, the crown and the name, and has to stand out against `metal`.
 * The font size is fixed at 30 units, about 10.5 points, and does not adapt to a longer name.
 */
const levelBadge = (metal: Tone, edge: string, name: string) =>
  square(
    90,
    `<path d="M70 150 48 240 90 222 116 250 128 170ZM186 150 208 240 166 222 140 250 128 170Z" fill="${tone('red')}"/>${circle(128, 104, 96, tone(metal), `stroke="${edge}" stroke-width="6"`)}${circle(128, 104, 76, 'none', 'stroke="#fff" stroke-width="5" opacity=".7"')}${at(plain('crown', edge, 'fill'), 128, 86, 84)}${centredText(name, 128, 146, 30, edge, 800)}`,
  );

/** Returns a portrait in a round frame, with a heart if the person is married. */
const portrait = (who: string, married = false) => {
  // Clips the person to the circle, so that shoulders may run past its edge. The id `round` can be
  // the same in all portraits because each one is written as a document of its own.
  const face = `<clipPath id="round"><circle cx="128" cy="128" r="124"/></clipPath><g clip-path="url(#round)">${circle(128, 128, 124, tone('pink'))}${who}</g>`;
  // With a radius of 42 around 208, 206, the heart's circle ends at 250 across and 248 down, just
  // inside the square.
  const heart = circle(208, 206, 42, tone('red')) + at(plain('heart', WHITE, 'fill'), 208, 208, 60);
  // The cut-out has a radius of 52 against 42 for the heart's circle, which leaves a transparent
  // ring of 10 units, about 3 points. `over` sets a black stroke on the cut-out, so
  // `stroke="none"` is needed to keep that from widening the ring.
  return square(80, married ? over(face, circle(208, 206, 52, '#000', 'stroke="none"'), heart) : face);
};

/**
 * Keys become file names, so renaming one renames the file. `gold` and `coupon` also exist as
 * icons, but in another folder. Many entries state their size twice, once for the picture and once
 * for its ground, and the two have to agree. The last argument of `party` is a radius: 165 in
 * `bg_modalCom` keeps a circle 330 points wide free of confetti, leaving 10 points at each side of
 * the 350.
 */
const images: Record<string, Picture> = {
  // Logos
  logo_kuv: square(140, stackedLogo(tone('red'), '#ffa115', '#e3101e')),
  logo_kuv_white: square(100, emblem(WHITE)),
  logo_kuv_full: picture(150, 60, scaled(wideLogo(WHITE, WHITE, WHITE), 60 / 256)),
  logo_kuv_ca: square(
    120,
    `<rect width="256" height="256" rx="56" fill="#fff"/>${at(stackedLogo(tone('red'), '#ffa115', '#e3101e'), 128, 128, 204)}`,
  ),
  logo_zorrin_blue: square(140, partnerLogo('#1f4fbf')),
  logo_zorrin_white: square(70, partnerLogo(WHITE)),
  logo_b2c: square(
    120,
    `<rect x="8" y="8" width="240" height="240" rx="58" fill="${tone('red')}"/>${at(emblem(WHITE), 128, 84, 112)}${moved(sideCar('amber'), 48, 148, 0.4)}`,
  ),

  // Backgrounds
  img_bg: picture(375, 812, splash, true),
  // Fades to `barFoot` within the middle 90 points, as title bars on phones may cut off the rest of the image.
  img_navbar: picture(375, 110, fadingBar(375, 110, brandRed, {foot: barFoot, from: 10, to: 100}), true),
  img_navbar2: picture(375, 80, `<rect width="375" height="80" fill="${barFoot}"/>`),
  img_navbar3: picture(375, 240, facetted(375, 240, brandRed), true),
  img_platinum: picture(375, 190, facetted(375, 190, ['#5b6b86', '#a3b3cc']), true),
  img_gold: picture(375, 190, facetted(375, 190, ['#b97a10', '#f0bb45']), true),
  img_elite: picture(375, 190, facetted(375, 190, ['#3b0f18', '#c01525']), true),
  bg_modalCom: picture(350, 420, party(350, 420, 165), true),
  bg_rank: square(
    80,
    circle(128, 128, 124, tone('gold')) +
      circle(128, 128, 108, WHITE) +
      circle(128, 128, 98, 'none', 'stroke="#f6d27a" stroke-width="4" stroke-dasharray="2 14" stroke-linecap="round"'),
  ),
  bg_rank_logo: picture(
    360,
    360,
    `<rect width="360" height="360" fill="#f7f7f7"/>${emblemRows(360, 360, 120, '#f1eaeb')}`,
  ),
  bg_promotion: picture(350, 560, party(350, 560, 90), true),
  text_line: picture(
    350,
    60,
    `<path d="M10 14H340L322 34 340 54H10L28 34Z" fill="${tone('amber')}"/>${centredText('KUV LUCKY DRAW', 175, 41, 20, '#a5101e', 800, 'letter-spacing="2"')}`,
  ),
  head_coupon: picture(375, 180, facetted(375, 180, ['#ee363a', '#ff6f6a'], coupons), true),
  wave: picture(
    375,
    160,
    `<path d="M0 60C70 20 130 20 200 56S320 100 375 60V160H0Z" fill="#ffe3e5"/><path d="M0 96C80 56 150 70 220 96S330 120 375 96V160H0Z" fill="#ffced2"/><path d="M0 130C90 96 170 112 240 130S340 146 375 132V160H0Z" fill="#ffb3b9"/>`,
  ),
  wave_bg: picture(375, 700, `<path d="M0 15C90 -3 200 -2 375 12V700H0Z" fill="#f7f7f7"/>`),
  bg_chat: picture(375, 812, shaded(375, 812, ['#eaeeff', '#ffe9ea']), true),
  covid_nav: picture(170, 70, facetted(170, 70, ['#4678b2', '#698ff2'], at(tinted('virus', WHITE), 40, 36, 60))),
  img_drawer: picture(300, 180, facetted(300, 180, brandRed), true),
  bg_campaign: picture(350, 200, party(350, 200, 60), true),

  // Badges
  elite: levelBadge('red', '#5e0b16', 'ELITE'),
  platinum: levelBadge('silver', '#4c5a70', 'PLATINUM'),
  gold: levelBadge('gold', '#8a5a00', 'GOLD'),

  // Campaigns
  promotion_car: picture(330, 160, prizeCar),
  logo_promotion: picture(
    160,
    80,
    `<rect width="160" height="80" rx="20" fill="${tone('red')}"/>${centredText('PROMO', 80, 50, 30, WHITE, 800)}`,
  ),

  // Payment and consent
  pay_card: picture(220, 170, cardWaiting),
  pdpa: picture(375, 130, facetted(375, 130, ['#ff8a90', '#f4434e'], privacyConsent)),

  // Questions about the driver, and the resulting discount
  male: portrait(man),
  male_married: portrait(man, true),
  female: portrait(woman),
  female_married: portrait(woman, true),
  drivecar: picture(250, 100, driving),
  car_mile: picture(250, 180, mileage),
  purpose: picture(330, 115, journey),
  currentLocation: picture(380, 145, townAndCountry),
  discountModal: picture(130, 125, discount),

  // The tutorial and the gift boxes of the reward game
  gameTutorail1: picture(300, 240, choosing, true),
  gameTutorail2: picture(300, 240, waitingForPrize, true),
  gameTutorail3: picture(300, 240, winning, true),
  gift: picture(200, 170, gift),
  giftBack: picture(200, 170, giftBack),
  giftFront: picture(200, 170, giftFront),
  giftLid: picture(200, 170, giftLid),
  giftLight: picture(125, 100, giftLight, true),
  giftRays: picture(300, 300, giftRays, true),

  // Identity verification
  userInformaiton: picture(240, 170, verifiedIdCard),
  success_verify: picture(230, 230, faceCheck),
  success_vbg: picture(230, 230, confirmed),

  // Floating buttons
  coupon: picture(75, 75, couponBubble),
  ranking: picture(90, 90, rankingBubble),
  close: square(28, circle(128, 128, 116, '#6b5a63') + at(plain('x', WHITE, 'bold'), 128, 128, 130)),
};
// Width and height go into the document unchanged, as drawing units are already points here.
// `defs` is undefined for entries made from a plain string. The writes all start together and do
// not depend on each other.
Promise.all(
  Object.entries(images).map(([name, {drawing, defs, width, height, fullColour}]) =>
    writePicture(join(folder, name), documentOf(drawing, width, height, defs), width, {fullColour}),
  ),
);
