import {at, centredText} from './compose';

const SHIELD = 'M128 18C158 37 192 45 228 45V122c0 62-41 99-100 118C69 221 28 184 28 122V45C64 45 98 37 128 18Z';
/** The letter K, which is cut out of the shield. */
const LETTER = 'M98 0V256M100 136 222 14M128 108 218 226';
const WEDGE = 'M138 108 300-54 300 310Z';

/** Draws the broker's emblem: a shield with the letter K. */
export const emblem = (body: string, wedge = body) =>
  `<mask id="letter" maskUnits="userSpaceOnUse" x="0" y="0" width="256" height="256"><path d="${SHIELD}" fill="#fff" stroke="#fff" stroke-width="10" stroke-linejoin="round"/><path d="${LETTER}" fill="none" stroke="#000" stroke-width="20"/></mask>` +
  `<g mask="url(#letter)"><rect width="256" height="256" fill="${body}"/><path d="${WEDGE}" fill="${wedge}"/></g>`;

/** Draws the emblem above the broker's name, on a square of 256 units. */
export const stackedLogo = (body: string, wedge: string, name: string) =>
  at(emblem(body, wedge), 128, 92, 168) + centredText('KUV', 128, 244, 82, name, 800, 'letter-spacing="4"');

/** Draws the emblem next to the broker's name and the line "INSURANCE BROKER", 640 by 256 units. */
export const wideLogo = (body: string, wedge: string, name: string) =>
  at(emblem(body, wedge), 118, 128, 236) +
  centredText('KUV', 438, 152, 166, name, 800, 'textLength="378"') +
  centredText('INSURANCE BROKER', 438, 206, 36, name, 600, 'textLength="374"');

/** Draws the emblem of the partner broker Zorrin: a Z folded from a band. */
const partnerEmblem = (colour: string) =>
  `<path d="M62 40H206V92H40Z M50 164H216L194 216H50Z" fill="${colour}"/><path d="M206 92 116 164H50L140 92Z" fill="${colour}" opacity=".6"/>`;

/** Draws the partner broker's emblem above its name, on a square of 256 units. */
export const partnerLogo = (colour: string) =>
  at(partnerEmblem(colour), 128, 96, 158) + centredText('ZORRIN', 128, 226, 58, colour, 800, 'letter-spacing="3"');
