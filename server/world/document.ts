import {join} from 'node:path';
import {Resvg} from '@resvg/resvg-js';
import PDFDocument from 'pdfkit';

/** A page: what it is, facts under one another, and a table. */
export interface Paper {
  title: string;
  subtitle: string;
  facts: readonly (readonly [label: string, value: string])[];
  table?: {heads: readonly string[]; rows: readonly (readonly string[])[]};
  notes?: readonly string[];
  /** Who signs at the foot of the page, each with the PNG picture of what they have drawn. */
  signers?: readonly (readonly [who: string, signature?: Buffer])[];
  /** The page behind this one. Only the PDF has it, and the signatures. */
  next?: Paper;
}

const fonts = join(__dirname, '../../src/resource/fonts');
const REGULAR = join(fonts, 'ThaiSansNeue-Regular.ttf');
const BOLD = join(fonts, 'ThaiSansNeue-Bold.ttf');
const FAMILY = 'ThaiSansNeue';

const PAGE = {width: 595, height: 842, margin: 42};
const RED = '#EE363A';
const INK = '#333333';
const PALE = '#FDECEC';

interface Mark {
  text: string;
  x: number;
  y: number;
  size: number;
  bold?: boolean;
  colour?: string;
  width?: number;
  align?: 'left' | 'right' | 'center';
}

interface Box {
  x: number;
  y: number;
  width: number;
  height: number;
}

type Bar = Box & {colour: string};
type Picture = Box & {data: Buffer};

/** Places a paper's parts once, for the PDF and for its picture. */
function layOut({title, subtitle, facts, table, notes = [], signers = []}: Paper) {
  const inner = PAGE.width - 2 * PAGE.margin;
  const marks: Mark[] = [
    {text: 'คูฟ อินชัวรันส์ โบรคเกอร์', x: PAGE.margin, y: 34, size: 20, bold: true, colour: '#FFFFFF'},
    {text: title, x: PAGE.margin, y: 96, size: 26, bold: true, colour: RED},
    {text: subtitle, x: PAGE.margin, y: 130, size: 15},
  ];
  const bars: Bar[] = [{x: 0, y: 0, width: PAGE.width, height: 76, colour: RED}];
  let y = 166;
  for (const [label, value] of facts) {
    marks.push({text: label, x: PAGE.margin, y, size: 15, colour: '#777777'});
    marks.push({text: value || '-', x: PAGE.margin + 170, y, size: 15, bold: true});
    y += 24;
  }
  if (table) {
    y += 12;
    // The first column names the insurer, and is half as wide again.
    const width = inner / (table.heads.length + 0.5);
    for (const [at, cells] of [table.heads, ...table.rows].entries()) {
      if (at % 2 === 0) bars.push({x: PAGE.margin, y: y - 4, width: inner, height: 26, colour: PALE});
      for (const [column, text] of cells.entries())
        marks.push({
          text,
          x: PAGE.margin + 6 + (column && column + 0.5) * width,
          y,
          size: 13,
          bold: at === 0,
          width: (column ? 1 : 1.5) * width - 12,
          align: column ? 'right' : 'left',
        });
      y += 26;
    }
  }
  y += 18;
  for (const note of notes) {
    marks.push({text: note, x: PAGE.margin, y, size: 12, colour: '#777777'});
    y += 19;
  }
  const pictures: Picture[] = [];
  const width = inner / 3;
  for (const [at, [who, data]] of signers.entries()) {
    const place = {x: PAGE.margin + at * width + 10, width: width - 20};
    if (data) pictures.push({...place, y: 690, height: 56, data});
    bars.push({...place, y: 750, height: 1, colour: INK});
    marks.push({...place, text: who, y: 756, size: 13, align: 'center'});
  }
  return {marks, bars, pictures};
}

export function toPdf(paper: Paper): Promise<Buffer> {
  const document = new PDFDocument({size: 'A4', margin: 0, info: {Title: paper.title}});
  const parts: Buffer[] = [];
  document.on('data', (part: Buffer) => parts.push(part));
  const done = new Promise<Buffer>((resolve) => document.on('end', () => resolve(Buffer.concat(parts))));
  for (let page: Paper | undefined = paper; page; page = page.next) {
    if (page !== paper) document.addPage();
    const {marks, bars, pictures} = layOut(page);
    for (const {x, y, width, height, colour} of bars) document.rect(x, y, width, height).fill(colour);
    for (const {data, x, y, width, height} of pictures)
      document.image(data, x, y, {fit: [width, height], align: 'center', valign: 'bottom'});
    for (const {text, x, y, size, bold, colour = INK, width, align} of marks)
      document
        .font(bold ? BOLD : REGULAR)
        .fontSize(size)
        .fillColor(colour)
        .text(text, x, y, {lineBreak: false, width, align});
  }
  document.end();
  return done;
}

const escaped = (text: string) => text.replace(/[<>&"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

/** The renderer lays the next letter over a sara am. Written as its two parts, with a tone mark above, it stands right. */
const drawable = (text: string) => text.replace(/([่-๋]?)ำ/g, 'ํ$1า');

/** Draws an SVG that uses the house font. */
export const drawn = (svg: string, width: number): Buffer =>
  new Resvg(svg, {
    fitTo: {mode: 'width', value: width},
    font: {fontFiles: [REGULAR, BOLD], loadSystemFonts: false, defaultFontFamily: FAMILY},
  })
    .render()
    .asPng();

export const textMark = ({text, x, y, size, bold, colour = INK, width = 0, align = 'left'}: Mark): string => {
  const anchor = {left: 'start', center: 'middle', right: 'end'}[align];
  const at = {left: x, center: x + width / 2, right: x + width}[align];
  return `<text x="${at}" y="${y + size * 0.8}" font-family="${FAMILY}" font-size="${size}" font-weight="${bold ? 700 : 400}" fill="${colour}" text-anchor="${anchor}">${escaped(drawable(text))}</text>`;
};

/** The first page as a picture. */
export function toPng(paper: Paper): Buffer {
  const {marks, bars} = layOut(paper);
  const shapes = bars.map(
    ({x, y, width, height, colour}) => `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${colour}"/>`,
  );
  return drawn(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${PAGE.width} ${PAGE.height}"><rect width="100%" height="100%" fill="#FFFFFF"/>${shapes.join('')}${marks.map(textMark).join('')}</svg>`,
    1190,
  );
}
