/*
 * Draws the campaign images as SVG and renders them to PNG. Small helpers return SVG fragments for
 * palms, coins and podium steps, which the picture functions place on a canvas through `art`. The
 * exported table holds functions, so a picture is rendered only when its entry is called. Later
 * fragments cover earlier ones, so the order inside a picture matters.
 */
import {gradient, renderPng, svg, svgText} from '../drawing/svg';
import {plane} from './scenery';

const WHITE = '#FFFFFF';

/**
 * Renders at one and a half times the drawing's width, so 750 units become 1125 pixels.
 * Coordinates in the pictures stay in drawing units.
 */
const art = (width: number, height: number, content: string) => renderPng(svg(width, height, content), width * 1.5);

/**
 * Shortens the common case of bold white text. Text that has to be centred or right-aligned in a
 * given width calls `svgText` directly.
 */
const label = (text: string, x: number, y: number, size: number, colour = WHITE, bold = true) =>
  svgText({text, x, y, size, bold, colour});

/**
 * `x` and `y` mark the foot of the trunk, and `lean` moves the crown sideways, to the left if
 * negative. For example, `palm(660, 372, 170, -26)` has its crown at 634, 202.
 */
const palm = (x: number, y: number, height: number, lean: number) => {
  const top = y - height;
  // Length of a leaf, in proportion to the tree: a height of 170 gives 71.4.
  const size = height * 0.42;
  // All leaves are the same shape, drawn from the origin towards the right. SVG applies the
  // rotation first and then the move to the crown, so the leaves fan out from one point. Negative
  // angles turn them upwards.
  const leaves = [-160, -125, -60, -20, 15, 165].map(
    (angle) =>
      `<path transform="translate(${x + lean} ${top}) rotate(${angle})" d="M0 0Q${size * 0.5} ${-size * 0.34} ${size} ${size * 0.1}Q${size * 0.5} ${-size * 0.08} 0 0Z"/>`,
  );
  // The trunk narrows from 14 units at the foot to 6 at the crown. The control points at half
  // height ignore `lean`, which makes the trunk bend instead of tilting as a straight line. The
  // leaves follow the trunk and so cover its top.
  return `<g fill="#14553F"><path d="M${x - 5} ${y}Q${x} ${y - height / 2} ${x + lean - 3} ${top}h6Q${x + 12} ${y - height / 2} ${x + 9} ${y}Z"/>${leaves.join('')}</g>`;
};

/** Draws an island at dusk. */
const trip = () =>
  art(
    750,
    422,
    `<defs>${gradient('sky', '#2A6FDB', '#FFB36B')}${gradient('sea', '#1C9BB8', '#0C5F8A')}</defs>
    <rect width="750" height="422" fill="url(#sky)"/>
    <circle cx="560" cy="262" r="62" fill="#FFE9B0"/>
    <g fill="${WHITE}" opacity="0.35"><ellipse cx="170" cy="70" rx="80" ry="13"/><ellipse cx="650" cy="180" rx="70" ry="11"/></g>
    <rect y="292" width="750" height="130" fill="url(#sea)"/>
    <g fill="#FFE9B0" opacity="0.5"><rect x="500" y="304" width="120" height="5" rx="2"/><rect x="524" y="320" width="76" height="5" rx="2"/><rect x="544" y="336" width="36" height="5" rx="2"/></g>
    <path d="M440 422Q560 330 750 346V422Z" fill="#F6D79A"/>
    ${palm(660, 372, 170, -26)}${palm(706, 384, 128, 18)}${plane(520, 92)}
    ${label('ทริปท่องเที่ยว', 40, 120, 66)}
    ${label('ทำยอดครบ 2,000,000 บาท', 42, 200, 34)}
    ${label('เที่ยวฟรีไปกับคูฟ', 42, 240, 34, WHITE, false)}`,
  );

/**
 * `x` is the left edge of a stack that is 88 units wide. Stacks at 420, 522 and 624 therefore
 * stand 14 units apart.
 */
const coins = (x: number, count: number) =>
  Array.from({length: count}, (_, index) => {
    // Coins are drawn from the bottom up, so that each one hides part of the face of the coin
    // below. The tenth coin has its face at 366 - 9 * 24 = 150.
    const y = 366 - index * 24;
    return `<path d="M${x} ${y}v18a44 13 0 0 0 88 0v-18z" fill="#D98A12"/><ellipse cx="${x + 44}" cy="${y}" rx="44" ry="13" fill="#FFD36B"/><ellipse cx="${x + 44}" cy="${y}" rx="30" ry="8" fill="none" stroke="#E8A32A" stroke-width="3"/>`;
  }).join('');

/** Draws growing stacks of coins. */
const bonus = () =>
  art(
    750,
    422,
    `<defs>${gradient('ground', '#F6414B', '#A50F22')}</defs>
    <rect width="750" height="422" fill="url(#ground)"/>
    <g fill="${WHITE}" opacity="0.08"><circle cx="640" cy="90" r="190"/><circle cx="90" cy="420" r="150"/></g>
    ${coins(420, 3)}${coins(522, 6)}${coins(624, 10)}
    <path d="M430 250 520 176 566 206 664 62" fill="none" stroke="#FFE08A" stroke-width="9" stroke-linecap="round" stroke-linejoin="round"/>
    <path d="M640 60 678 42 676 86Z" fill="#FFE08A"/>
    ${label('Kuv Special Bonus', 40, 66, 44)}
    ${label('2%', 36, 112, 168, '#FFE08A')}
    ${label('จากยอดขายที่เพิ่มขึ้นจากปีก่อน', 42, 296, 29)}`,
  );

/**
 * Steps stand on the lower edge of a picture that is 460 high. The extra 30 units take each
 * rectangle down to 470, so its rounded lower corners are cut off and only the upper ones show. A
 * height of 130 puts the top at 310 and the text at 322.
 */
const step = (x: number, height: number, place: string, colour: string) =>
  `<rect x="${x}" y="${440 - height}" width="92" height="${height + 30}" rx="8" fill="${colour}"/>${svgText({text: place, x, y: 452 - height, size: 52, bold: true, colour: WHITE, width: 92, align: 'center'})}`;

/**
 * Returns a function that draws a ranking's banner with a trophy and a podium. The upper corners stay empty, as the app
 * displays buttons there.
 */
const standing = (title: string, line: string, from: string, to: string) => () =>
  art(
    750,
    460,
    `<defs>${gradient('ground', from, to)}</defs>
    <rect width="750" height="460" fill="url(#ground)"/>
    <path d="M590 210 430 0H520ZM590 210 600 0H690ZM590 210 750 70V140Z" fill="${WHITE}" opacity="0.08"/>
    ${step(448, 80, '2', '#FF8A7A')}${step(544, 130, '1', '#FFB84D')}${step(640, 54, '3', '#E8766C')}
    <g transform="translate(0 24)"><g fill="#FFD36B"><path d="M552 176h76q0 66-38 76-38-10-38-76Z"/><path d="M582 246h16v26h-16zM564 272h52v12h-52z"/></g>
    <path d="M552 188h-18q0 34 26 40M628 188h18q0 34-26 40" fill="none" stroke="#FFD36B" stroke-width="8"/></g>
    ${label(title, 44, 232, 62)}${label(line, 46, 306, 34, WHITE, false)}`,
  );

/**
 * `example` places these 110 units apart, with circles centred at 300, 410 and 520. A fourth would
 * reach down to 664 and overlap the sample rows, which start at 650.
 */
const rules = [
  ['1', 'นับเบี้ยประกันของงานที่ชำระเงินแล้ว'],
  ['2', 'อันดับเปลี่ยนตามยอดขายล่าสุด'],
  ['3', 'แถบสีเขียวคือผู้ที่ทำยอดครบ 2,000,000 บาท'],
];

/** Draws an image that explains how to read a ranking. */
const example = () =>
  art(
    800,
    1020,
    `<rect width="800" height="1020" fill="#FFF7F5"/><rect width="800" height="210" fill="#EE363A"/>
    ${label('วิธีดูการจัดอันดับ', 60, 64, 72)}
    ${rules
      .map(
        ([number, rule], index) =>
          `<circle cx="96" cy="${300 + index * 110}" r="34" fill="#EE363A"/>${svgText({text: number, x: 62, y: 276 + index * 110, size: 46, bold: true, colour: WHITE, width: 68, align: 'center'})}${label(rule, 154, 280 + index * 110, 38, '#333333', false)}`,
      )
      .join('')}
    ${[
      ['1', 'KV10455', '2,450,000 บาท', '#D9F0DA', '#F61F59'],
      ['2', 'KV10812', '1,180,000 บาท', '#E8E8E8', '#666666'],
    ]
      .map(
        ([place, code, sales, ground, colour], index) =>
          `<rect x="60" y="${650 + index * 170}" width="680" height="140" rx="26" fill="${ground}"/>${label(place, 100, 684 + index * 170, 76, colour)}${label(code, 190, 696 + index * 170, 46, '#333333')}${svgText({text: sales, x: 400, y: 696 + index * 170, size: 46, bold: true, colour: '#333333', width: 310, align: 'right'})}`,
      )
      .join('')}`,
  );

/** Functions that draw the images of the campaigns, keyed by file name without extension. */
export const campaignPictures: Readonly<Record<string, () => Buffer>> = {
  trip_yaya: trip,
  sale_campaign_2p_9: bonus,
  rank_sale: standing('อันดับยอดขาย', 'แคมเปญท่องเที่ยว', '#F4515A', '#B3122A'),
  rank_renew: standing('อันดับงานต่ออายุ', 'แคมเปญต่ออายุ', '#F2873A', '#C3261E'),
  rank_example: example,
};
