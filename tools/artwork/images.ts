/** Draws the app's logos, backgrounds, badges and illustrations, each named after its key in the theme's image table. */
import {join} from 'node:path';
import {at, badge, circle, coin, text} from './lib/compose';
import {confetti, type Drawing, emblemRows, facetted, rays, shaded} from './lib/grounds';
import {emblem, partnerLogo, stackedLogo, wideLogo} from './lib/logos';
import {documentOf, INK, inked, plain, RED, type Tone, tinted, tone, WHITE} from './lib/paint';
import {man, woman} from './lib/people';
import {sideCar} from './lib/sideCar';
import {writePicture} from './lib/writePicture';

const folder = join(__dirname, '../../src/resource/images');

interface Picture extends Drawing {
  width: number;
  height: number;
  fullColour?: boolean;
}

/** A drawing whose units are points. */
const picture = (width: number, height: number, drawing: string | Drawing, fullColour = false): Picture => ({
  width,
  height,
  fullColour,
  ...(typeof drawing === 'string' ? {drawing} : drawing),
});
const scaled = (drawing: string, scale: number) => `<g transform="scale(${scale})">${drawing}</g>`;
const moved = (drawing: string, x: number, y: number, scale = 1) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${drawing}</g>`;

const square = (width: number, drawing: string) => picture(width, width, scaled(drawing, width / 256));
const line = (path: string, colour = INK, width = 3) =>
  `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

const brandRed = ['#f0222e', '#fb4b55'];
const splash = shaded(
  375,
  812,
  ['#ff4a54', '#e3101e'],
  `<g fill="#fff"><path d="M0 560 375 200V420L0 780Z" opacity=".05"/><path d="M0 812 375 452V812Z" opacity=".05"/><path d="M0 0H210L0 202Z" opacity=".06"/></g>`,
);

const levelBadge = (metal: Tone, edge: string, name: string) =>
  square(
    90,
    `<path d="M70 150 48 240 90 222 116 250 128 170ZM186 150 208 240 166 222 140 250 128 170Z" fill="${tone('red')}"/>${circle(128, 104, 96, tone(metal), `stroke="${edge}" stroke-width="6"`)}${circle(128, 104, 76, 'none', 'stroke="#fff" stroke-width="5" opacity=".7"')}${at(plain('crown', edge, 'fill'), 128, 86, 84)}${text(name, 128, 146, 30, edge, 800)}`,
  );

const scene = (width: number, height: number, drawing: string) =>
  picture(
    width,
    height,
    `<ellipse cx="${width / 2}" cy="${height * 0.54}" rx="${width * 0.46}" ry="${height * 0.42}" fill="#ffe9ea"/>${drawing}`,
  );

const road = (width: number, y: number) => line(`M12 ${y}H${width - 12}`);
const portrait = (...people: string[]) =>
  square(
    120,
    circle(128, 128, 124, tone('pink')) +
      `<clipPath id="round"><circle cx="128" cy="128" r="124"/></clipPath><g clip-path="url(#round)">${people.join('')}</g>`,
  );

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
    `<rect x="8" y="8" width="240" height="240" rx="58" fill="${tone('red')}"/>${at(emblem(WHITE), 128, 84, 112)}${moved(sideCar(), 48, 148, 0.4)}`,
  ),

  // Backgrounds
  img_bg: picture(375, 812, splash, true),
  img_navbar: picture(375, 110, facetted(375, 110, brandRed), true),
  img_navbar2: picture(375, 80, facetted(375, 80, brandRed), true),
  img_navbar3: picture(375, 240, facetted(375, 240, brandRed), true),
  img_platinum: picture(375, 190, facetted(375, 190, ['#5b6b86', '#a3b3cc']), true),
  img_gold: picture(375, 190, facetted(375, 190, ['#b97a10', '#f0bb45']), true),
  img_elite: picture(375, 190, facetted(375, 190, ['#3b0f18', '#c01525']), true),
  bg_modalCom: picture(
    350,
    420,
    shaded(
      350,
      420,
      ['#ff6a5c', '#d90f28'],
      `<g opacity=".1">${rays(175, 190, 420, 14, WHITE)}</g>${confetti(350, 420, 46, {clear: 130})}`,
    ),
  ),
  bg_rank: square(
    80,
    `${circle(128, 128, 120, WHITE, `stroke="${'#f2b63c'}" stroke-width="12"`)}${circle(128, 128, 104, 'none', 'stroke="#ffe6b0" stroke-width="5"')}`,
  ),
  bg_rank_logo: picture(
    360,
    360,
    `<rect width="360" height="360" fill="#f7f7f7"/>${emblemRows(360, 360, 120, '#f1eaeb')}`,
  ),
  bg_promotion: picture(
    350,
    560,
    shaded(
      350,
      560,
      ['#ff5a4d', '#c8102e'],
      `<g opacity=".1">${rays(175, 200, 620, 18, WHITE)}</g>${confetti(350, 560, 60, {clear: 90})}`,
    ),
  ),
  text_line: picture(
    350,
    60,
    `<path d="M10 14H340L322 34 340 54H10L28 34Z" fill="${tone('amber')}"/>${text('KUV LUCKY DRAW', 175, 41, 20, '#a5101e', 800, 'letter-spacing="2"')}`,
  ),
  head_coupon: picture(
    375,
    180,
    facetted(375, 180, ['#ff5a62', '#ff8a4c'], moved(inked('ticket'), 220, 20, 0.56)),
    true,
  ),
  wave: picture(
    375,
    160,
    `<path d="M0 60C70 20 130 20 200 56S320 100 375 60V160H0Z" fill="#ffe3e5"/><path d="M0 96C80 56 150 70 220 96S330 120 375 96V160H0Z" fill="#ffced2"/><path d="M0 130C90 96 170 112 240 130S340 146 375 132V160H0Z" fill="#ffb3b9"/>`,
  ),
  wave_bg: picture(375, 700, `<path d="M0 30C90 -6 200 -4 375 24V700H0Z" fill="#f7f7f7"/>`),
  bg_chat: picture(375, 812, shaded(375, 812, ['#eaeeff', '#ffe9ea']), true),
  covid_nav: picture(170, 70, facetted(170, 70, ['#4678b2', '#698ff2'], at(tinted('virus', WHITE), 40, 36, 60))),
  img_drawer: picture(300, 180, facetted(300, 180, brandRed), true),
  bg_campaign: picture(350, 200, shaded(350, 200, ['#ff6a5c', '#d90f28'], confetti(350, 200, 30)), false),

  // Badges
  elite: levelBadge('red', '#5e0b16', 'ELITE'),
  platinum: levelBadge('silver', '#4c5a70', 'PLATINUM'),
  gold: levelBadge('gold', '#8a5a00', 'GOLD'),

  // Campaigns
  promotion_car: scene(330, 160, `${road(330, 138)}${moved(sideCar(), 45, 28, 0.6)}`),
  logo_promotion: picture(
    160,
    80,
    `<rect width="160" height="80" rx="20" fill="${tone('red')}"/>${text('PROMO', 80, 50, 30, WHITE, 800)}`,
  ),

  // Payment and consent
  pay_card: scene(220, 160, at(coin(inked('credit-card')), 110, 82, 130)),
  pdpa: picture(375, 130, facetted(375, 130, ['#ff8a90', '#f4434e'], at(inked('shield-check'), 300, 66, 96))),

  // Questions about the driver
  male: portrait(man),
  male_married: portrait(man, at(inked('heart'), 206, 60, 70)),
  female: portrait(woman),
  female_married: portrait(woman, at(inked('heart'), 206, 60, 70)),
  drivecar: scene(250, 100, `${road(250, 88)}${moved(sideCar(), 55, 18, 0.36)}`),
  car_mile: scene(250, 180, at(inked('speedometer'), 125, 90, 150)),
  purpose: scene(
    330,
    115,
    `${road(330, 100)}${at(inked('house'), 54, 66, 76)}${moved(sideCar(), 110, 44, 0.3)}${at(inked('briefcase'), 276, 68, 70)}`,
  ),
  currentLocation: scene(
    380,
    145,
    `${road(380, 128)}${at(inked('buildings'), 90, 76, 110)}${at(inked('map-pin'), 190, 70, 80)}${at(inked('tree'), 290, 78, 100)}`,
  ),
  discountModal: scene(130, 125, at(badge(inked('gift'), 'percent', 'amber'), 65, 64, 96)),

  // The reward game's tutorial
  gameTutorail1: scene(280, 340, at(inked('hand-pointing'), 140, 170, 180)),
  gameTutorail2: scene(280, 340, at(inked('gift'), 140, 170, 180)),
  gameTutorail3: scene(
    280,
    340,
    at(inked('trophy', 'gold'), 140, 170, 180) +
      confetti(280, 340, 30, {clear: 110, colours: [RED, '#ffa115', '#698ff2']}),
  ),

  // Identity verification
  userInformaiton: scene(240, 160, at(badge(inked('identification-card'), 'check', 'green'), 120, 80, 150)),
  success_verify: square(230, circle(128, 128, 84, tone('green')) + at(plain('check', WHITE, 'bold'), 128, 130, 110)),
  success_vbg: picture(230, 230, confetti(230, 230, 34, {clear: 88, colours: [RED, '#ffa115', '#698ff2', '#00b02a']})),
};
Promise.all(
  Object.entries(images).map(([name, {drawing, defs, width, height, fullColour}]) =>
    writePicture(join(folder, name), documentOf(drawing, width, height, defs), width, {fullColour}),
  ),
);
