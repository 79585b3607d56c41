/*
 * Draws the banners of the home screen from a table of texts, colours and scenes. The scenes are
 * SVG strings assembled once when the module loads, whereas the PNG is rendered anew on each call
 * of an exported function. All banners share one layout, with the text on the left and the scene
 * on the right.
 */
import {gradient, renderPng, svg, svgText} from '../drawing/svg';
import {car, plane} from './scenery';

/**
 * Width of a banner in drawing units; the PNG is 1.5 times as wide, 1125 pixels. The scenes use
 * fixed coordinates made for this size, so they don't adapt if it changes.
 */
const WIDTH = 750;
/** Height of a banner on the home screen. On some devices, the app crops the edges slightly. */
const HEIGHT = 258;
const WHITE = '#FFFFFF';

/**
 * `title` and `line` are plain text drawn through `svgText`, but `scene` is inserted into the SVG
 * as it stands and must be valid markup.
 */
interface News {
  title: string;
  line: string;
  /**
   * A pair rather than an array of any length, as `drawNews` spreads it into the two colour
   * arguments of `gradient`.
   */
  ground: readonly [from: string, to: string];
  /** SVG content for the right side of the banner. */
  scene: string;
}

/**
 * Each row holds the left edge, top and width of a house. The height is 212 minus the top, so all
 * houses end on one line: a top of 96 gives 116. The road in `insuredCar` starts at 206 and is
 * drawn later, which hides their rounded lower corners. Neighbours are 6 units apart, and the last
 * house runs 2 units past the right edge.
 */
const houses = [
  [372, 96, 46],
  [424, 60, 40],
  [470, 112, 54],
  [530, 40, 44],
  [580, 84, 58],
  [644, 54, 42],
  [692, 100, 60],
]
  .map(([x, y, width]) => `<rect x="${x}" y="${y}" width="${width}" height="${212 - y}" rx="4"/>`)
  .join('');

/** A car on a road through the city, below a badge for instalments without interest. */
const insuredCar = `<g fill="${WHITE}" opacity="0.13">${houses}</g>
  <path d="M330 206H750V258H300Z" fill="#163A8C"/><path d="M458 234h56M552 234h56M646 234h56" stroke="${WHITE}" stroke-width="5" opacity="0.6"/>
  ${car(400, 92)}
  <circle cx="676" cy="66" r="40" fill="#FFC93C"/><circle cx="676" cy="66" r="33" fill="none" stroke="${WHITE}" stroke-width="2.5"/>
  ${svgText({text: '0%', x: 636, y: 42, size: 44, bold: true, colour: '#B3122A', width: 80, align: 'center'})}`;

/** A suitcase in front of the globe, with an aeroplane above. */
const journey = `<circle cx="640" cy="196" r="128" fill="#7FE0D4" opacity="0.35"/><circle cx="640" cy="196" r="104" fill="#3CC4C0"/>
  <path d="M560 130c26-22 52-28 76-20 8 18-14 22-12 38 2 18-26 14-30 32-4 16-34 20-52 4 0-20 6-38 18-54zM664 168c22-12 52-6 72 10 6 22 2 40-6 56-22 4-38-8-42-26-4-16-28-18-24-40zM604 216c18-2 34 8 34 24 0 12-10 20-20 18-16-6-24-26-14-42z" fill="#D5F5C9"/>
  <g transform="translate(34 -8)"><path d="M446 118v-16a12 12 0 0 1 12-12h40a12 12 0 0 1 12 12v16" fill="none" stroke="#7A2E12" stroke-width="9"/>
  <rect x="398" y="116" width="160" height="112" rx="16" fill="#FF8A3C"/><path d="M424 116h16v112h-16zM516 116h16v112h-16z" fill="#D9601A"/>
  <circle cx="478" cy="160" r="18" fill="${WHITE}"/><path d="M478 148l4 8 9 1-7 6 2 9-8-4-8 4 2-9-7-6 9-1z" fill="#EE363A"/><rect x="456" y="190" width="44" height="18" rx="5" fill="#FFD98A"/></g>
  ${plane(606, 62, 0.8)}`;

/** An online lesson on a laptop, with a graduation cap. */
const lesson = `<circle cx="578" cy="130" r="150" fill="${WHITE}" opacity="0.08"/><g transform="translate(102 14) scale(0.88)">
  <rect x="412" y="42" width="276" height="166" rx="14" fill="#241546"/><rect x="424" y="54" width="252" height="142" rx="6" fill="#F4F0FF"/>
  <path d="M380 208h340v8a14 14 0 0 1-14 14H394a14 14 0 0 1-14-14z" fill="#D8CCF5"/><path d="M514 208h72a8 8 0 0 1-8 8h-56a8 8 0 0 1-8-8z" fill="#A994DB"/>
  <path d="M440 196c0-32 18-46 46-46s46 14 46 46z" fill="#EE363A"/><path d="M474 140h24v16q-12 12-24 0z" fill="#F2B58F"/>
  <path d="M460 110c0-20 10-32 26-32s26 12 26 32v14a26 26 0 0 1-52 0z" fill="#FFCFAE"/><path d="M456 118c-4-34 10-48 32-48s34 18 28 48c-6-8-10-14-12-22-14 4-30 4-38-2-2 10-6 16-10 24z" fill="#33203F"/>
  <rect x="556" y="74" width="100" height="10" rx="5" fill="#C9BBEF"/><rect x="556" y="92" width="70" height="10" rx="5" fill="#DED4F7"/>
  <path d="M562 178v-26h18v26zM590 178v-44h18v44zM618 178v-60h18v60z" fill="#7B57E8"/><path d="M556 180h92" stroke="#B4A2E6" stroke-width="4"/>
  <g transform="translate(664 40) rotate(10)"><path d="M-30 6v20q30 18 60 0V6z" fill="#D98A12"/><path d="M0-26 58 0 0 26-58 0z" fill="#FFC93C"/><path d="M0 0 44 8v28" fill="none" stroke="#B3122A" stroke-width="4"/><circle cx="44" cy="40" r="6" fill="#B3122A"/></g></g>`;

/**
 * The keys become the keys of `newsPictures`, so a new banner needs only an entry here. The scenes
 * have to be declared above this table, as their values are read while the module loads.
 */
const news: Readonly<Record<string, News>> = {
  news1: {title: 'ประกันรถชั้น 1', line: 'ผ่อน 0% นาน 10 งวด', ground: ['#4D8DF5', '#1D4FBF'], scene: insuredCar},
  news2: {title: 'เดินทางอุ่นใจ', line: 'คุ้มครองทุกทริปทั่วโลก', ground: ['#19A7A8', '#0B5C84'], scene: journey},
  news3: {title: 'อบรมตัวแทนใหม่', line: 'เรียนออนไลน์ ฟรีทุกเดือน', ground: ['#8A63E0', '#4A2A9A'], scene: lesson},
};

/**
 * The background comes first, then the scene, and the texts last so that no part of a scene can
 * cover them. The gradient can have the id `ground` in all banners because each is rendered as an
 * SVG document of its own.
 */
const drawNews = ({title, line, ground, scene}: News) =>
  renderPng(
    svg(
      WIDTH,
      HEIGHT,
      `<defs>${gradient('ground', ...ground)}</defs><rect width="${WIDTH}" height="${HEIGHT}" fill="url(#ground)"/>${scene}
      ${svgText({text: title, x: 48, y: 62, size: 58, bold: true, colour: WHITE})}
      ${svgText({text: line, x: 50, y: 136, size: 34, colour: WHITE})}`,
    ),
    WIDTH * 1.5,
  );

/** Functions that draw the banners of the home screen, keyed by file name without extension. */
export const newsPictures = Object.fromEntries(
  Object.entries(news).map(([name, banner]) => [name, () => drawNews(banner)]),
);
