import PDFDocument from 'pdfkit';
import {INK, renderPng, svg, svgText, type TextLine, typefaces} from './svg';

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

/**
 * The contents of a page, from which both its PDF and its image are created. The bars are drawn first, then the images,
 * then the text.
 */
export interface Page {
  bars: readonly (Box & {colour: string; radius?: number})[];
  /** PNG files, scaled to fit their boxes. */
  pictures: readonly (Box & {data: Buffer})[];
  texts: readonly TextLine[];
}

/** Size of an A4 page and its margin, in points. */
export const PAGE = {width: 595, height: 842, margin: 36};

const fontFile = (bold = false) => (bold ? typefaces.bold : typefaces.regular).file;

export function printPages(title: string, pages: readonly Page[]): Promise<Buffer> {
  const document = new PDFDocument({size: 'A4', margin: 0, info: {Title: title}});
  const parts: Buffer[] = [];
  document.on('data', (part: Buffer) => parts.push(part));
  const done = new Promise<Buffer>((resolve) => document.on('end', () => resolve(Buffer.concat(parts))));
  for (const [index, {bars, pictures, texts}] of pages.entries()) {
    if (index) document.addPage();
    for (const {x, y, width, height, colour, radius = 0} of bars)
      document.roundedRect(x, y, width, height, radius).fill(colour);
    for (const {data, x, y, width, height} of pictures)
      document.image(data, x, y, {fit: [width, height], align: 'center', valign: 'bottom'});
    for (const {text, x, y, size, bold, colour = INK, width, align} of texts)
      document
        .font(fontFile(bold))
        .fontSize(size)
        .fillColor(colour)
        .text(text, x, y + size * 0.8, {lineBreak: false, width, align, baseline: 'alphabetic'});
  }
  document.end();
  return done;
}

export function drawPage({bars, pictures, texts}: Page): Buffer {
  const content = [
    `<rect width="${PAGE.width}" height="${PAGE.height}" fill="#FFFFFF"/>`,
    ...bars.map(
      ({x, y, width, height, colour, radius = 0}) =>
        `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${radius}" fill="${colour}"/>`,
    ),
    ...pictures.map(
      ({x, y, width, height, data}) =>
        `<image x="${x}" y="${y}" width="${width}" height="${height}" preserveAspectRatio="xMidYMax" href="data:image/png;base64,${data.toString('base64')}"/>`,
    ),
    ...texts.map(svgText),
  ];
  return renderPng(svg(PAGE.width, PAGE.height, content.join('')), 2 * PAGE.width);
}

const ruler = new PDFDocument({size: 'A4', margin: 0});

type Font = Pick<TextLine, 'size' | 'bold'>;

export const textWidth = (text: string, {size, bold}: Font) =>
  ruler.font(fontFile(bold)).fontSize(size).widthOfString(text);

const words = new Intl.Segmenter('th', {granularity: 'word'});

/** Splits a text into lines of about `width`: at a space or, if a line has none, between two words. */
export function breakLines(text: string, width: number, font: Font): string[] {
  const lines: string[] = [];
  let line = '';
  for (const {segment} of words.segment(text)) {
    if (line && textWidth((line + segment).trimEnd(), font) > width) {
      const end = line.lastIndexOf(' ');
      lines.push(end > 0 ? line.slice(0, end) : line);
      line = end > 0 ? line.slice(end + 1) : '';
    }
    line = (line + segment).trimStart();
  }
  return [...lines, line];
}
