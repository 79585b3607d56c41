import {join} from 'node:path';
import {Resvg} from '@resvg/resvg-js';

const fonts = join(__dirname, '../../src/resource/fonts');

/** The app's font. `family` is the name stored in the font file, which SVG uses to find the font. */
export const typefaces = {
  regular: {file: join(fonts, 'ThaiSansNeue-Regular.ttf'), family: 'Anuphan'},
  bold: {file: join(fonts, 'ThaiSansNeue-Bold.ttf'), family: 'Anuphan SemiBold'},
};

export const INK = '#333333';

export interface TextLine {
  text: string;
  x: number;
  y: number;
  size: number;
  bold?: boolean;
  colour?: string;
  width?: number;
  align?: 'left' | 'right' | 'center';
}

export const svg = (width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;

/** Creates a vertical gradient. A diagonal gradient would make the PNG files much larger. */
export const gradient = (id: string, from: string, to: string) =>
  `<linearGradient id="${id}" x2="0" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>`;

/** Renders an SVG document as a PNG file. */
export const renderPng = (document: string, width: number): Buffer =>
  new Resvg(document, {
    fitTo: {mode: 'width', value: width},
    font: {
      fontFiles: Object.values(typefaces).map(({file}) => file),
      loadSystemFonts: false,
      defaultFontFamily: typefaces.regular.family,
    },
  })
    .render()
    .asPng();

/** Escapes text for use in SVG or HTML. */
export const escaped = (text: unknown) => String(text).replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/**
 * Splits the Thai vowel sara am into its two parts, with a tone mark between them if there is one. Otherwise, the
 * renderer would draw the next letter over the vowel.
 */
const drawable = (text: string) => text.replace(/([่-๋]?)ำ/g, 'ํ$1า');

/** Creates an SVG text element in the app's font. `y` is the upper edge of the line. */
export const svgText = ({text, x, y, size, bold, colour = INK, width = 0, align = 'left'}: TextLine): string => {
  const {family} = bold ? typefaces.bold : typefaces.regular;
  const anchor = {left: 'start', center: 'middle', right: 'end'}[align];
  const at = {left: x, center: x + width / 2, right: x + width}[align];
  return `<text x="${at}" y="${y + size * 0.8}" font-family="${family}" font-size="${size}" fill="${colour}" text-anchor="${anchor}">${escaped(drawable(text))}</text>`;
};
