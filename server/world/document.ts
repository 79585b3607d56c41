import {BAND, letterhead, RED} from '../drawing/letterhead';
import {drawPage, PAGE, type Page, printPages} from '../drawing/page';
import {INK, type TextLine} from '../drawing/svg';

/** A labelled value on a page. A missing value is printed as a dash. */
export type Fact = readonly [label: string, value: string | undefined];

/** The content of one page of a document. */
export interface Paper {
  title: string;
  subtitle: string;
  facts: readonly Fact[];
  table?: {heads: readonly string[]; rows: readonly (readonly string[])[]};
  notes?: readonly string[];
  /** People who sign at the bottom of the page, each with the PNG image of their signature if they have signed. */
  signers?: readonly (readonly [who: string, signature?: Buffer])[];
  /** The next page. PDFs contain it, but PNG images only show the first page. */
  next?: Paper;
}

const PALE = '#FDECEC';

function layOut({title, subtitle, facts, table, notes = [], signers = []}: Paper): Page {
  const inner = PAGE.width - 2 * PAGE.margin;
  const bars = [...letterhead.bars];
  const pictures = [...letterhead.pictures];
  const texts: TextLine[] = [
    {text: title, x: PAGE.margin, y: BAND + 20, size: 26, bold: true, colour: RED},
    {text: subtitle, x: PAGE.margin, y: BAND + 54, size: 15},
  ];
  let y = BAND + 90;
  for (const [label, value] of facts) {
    texts.push({text: label, x: PAGE.margin, y, size: 15, colour: '#777777'});
    texts.push({text: value || '-', x: PAGE.margin + 170, y, size: 15, bold: true});
    y += 24;
  }
  if (table) {
    y += 12;
    // The first column is 1.5 times as wide as the others.
    const width = inner / (table.heads.length + 0.5);
    for (const [at, cells] of [table.heads, ...table.rows].entries()) {
      if (at % 2 === 0) bars.push({x: PAGE.margin, y: y - 4, width: inner, height: 26, colour: PALE});
      for (const [column, text] of cells.entries())
        texts.push({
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
    texts.push({text: note, x: PAGE.margin, y, size: 12, colour: '#777777'});
    y += 19;
  }
  const width = inner / 3;
  for (const [at, [who, data]] of signers.entries()) {
    const place = {x: PAGE.margin + at * width + 10, width: width - 20};
    if (data) pictures.push({...place, y: 690, height: 56, data});
    bars.push({...place, y: 750, height: 1, colour: INK});
    texts.push({...place, text: who, y: 756, size: 13, align: 'center'});
  }
  return {texts, bars, pictures};
}

export function toPdf(paper: Paper): Promise<Buffer> {
  const pages: Page[] = [];
  for (let page: Paper | undefined = paper; page; page = page.next) pages.push(layOut(page));
  return printPages(paper.title, pages);
}

/** Draws the first page as a PNG image. */
export const toPng = (paper: Paper): Buffer => drawPage(layOut(paper));
