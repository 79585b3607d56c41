import {BROKER} from '@/constants/payment/broker';
import {BAND, letterhead, RED} from '../drawing/letterhead';
import {logoPicture} from '../drawing/logos';
import {breakLines, drawPage, PAGE, type Page, printPages} from '../drawing/page';
import type {TextLine} from '../drawing/svg';
import type {Account} from './account';
import type {Fact} from './document';
import {thaiDate} from './papers';

/** A row of the comparison table: its label, and the text for each plan. */
export type ComparedRow = readonly [label: string, ...cells: string[]];

export interface ComparedSection {
  title: string;
  rows: readonly ComparedRow[];
}

/** The content of a quotation. */
export interface Quotation {
  /** Type of insurance, as shown in the heading. */
  type: string;
  number?: string;
  customer: readonly Fact[];
  /** Facts about the insured car, property or person. */
  insured: readonly Fact[];
  /** Brand of the insured car. */
  brand?: string;
  /** The insurer of each plan. */
  companies: readonly string[];
  sections: readonly ComparedSection[];
  total: ComparedRow;
  /** Conditions that only apply to this quotation. The page lists the general conditions after them. */
  conditions: readonly string[];
  seller: Account;
}

const conditions = [
  'ราคานี้มีผล 7 วันนับจากวันที่ออกใบเสนอราคา',
  'ความคุ้มครองและข้อยกเว้นเป็นไปตามเงื่อนไขในกรมธรรม์ของบริษัทประกันภัย',
  'ความคุ้มครองเริ่มเมื่อชำระเบี้ยประกันและบริษัทประกันภัยตอบรับแล้ว',
  'ผู้ซื้อควรทำความเข้าใจรายละเอียดความคุ้มครองและเงื่อนไขก่อนตัดสินใจทำประกันภัยทุกครั้ง',
];

const GREY = '#75777D';
const PALE = '#F6F6F8';
const TINT = '#FDECEC';
const LINE = '#DDDEE3';
const WHITE = '#FFFFFF';

const LEFT = PAGE.margin;
const INNER = PAGE.width - 2 * LEFT;
const GAP = 16;
const PADDING = 12;
const FOOT = 46;

/** A part of the page, with the position of its lower edge. */
type Part = Partial<Page> & {bottom: number};
type Style = Pick<TextLine, 'size' | 'bold' | 'colour'>;

const join = (...parts: readonly Partial<Page>[]): Page => ({
  bars: parts.flatMap(({bars = []}) => bars),
  pictures: parts.flatMap(({pictures = []}) => pictures),
  texts: parts.flatMap(({texts = []}) => texts),
});

/** Returns lines of text that are vertically centred on `middle`. */
const linesAround = (middle: number, lines: readonly string[], format: Omit<TextLine, 'text' | 'y'>): TextLine[] =>
  lines.map((text, at) => ({
    ...format,
    text,
    y: middle + ((at - lines.length / 2 + 0.5) * 1.25 - 0.47) * format.size,
  }));

function heading({type, number}: Quotation): Partial<Page> {
  const place = {x: LEFT, width: INNER, align: 'right', colour: WHITE} as const;
  const about = [type, number && `เลขที่ ${number}`, `วันที่ ${thaiDate()}`].filter(Boolean).join('  |  ');
  return {
    texts: [
      {...place, text: 'ใบเสนอราคา', y: 16, size: 26, bold: true},
      {...place, text: about, y: 50, size: 11},
    ],
  };
}

const CARD = {top: BAND + GAP, width: (INNER - GAP) / 2, head: 32, label: 62, line: 17, logo: 50};

/** Lays out two cards side by side: the customer, and what is insured. */
function cards({customer, insured, brand}: Quotation): Part {
  const textWidth = CARD.width - CARD.label - 2 * PADDING;
  const style = {size: 11.5, bold: true};
  // Only the first line of a long value has a label.
  const linesOf = (facts: readonly Fact[], width: number) =>
    facts.flatMap(([label, value]) =>
      breakLines(value || '-', width, style).map((text, at) => [at ? '' : label, text]),
    );
  const contents = [
    {title: 'ผู้ขอเอาประกันภัย', lines: linesOf(customer, textWidth)},
    {title: brand ? 'รถยนต์' : 'รายละเอียด', lines: linesOf(insured, textWidth - (brand ? CARD.logo : 0))},
  ];
  const height = CARD.head + Math.max(...contents.map(({lines}) => lines.length)) * CARD.line + PADDING / 2;
  const parts = contents.map(({title, lines}, at): Partial<Page> => {
    const left = LEFT + at * (CARD.width + GAP);
    const x = left + PADDING;
    return {
      bars: [{x: left, y: CARD.top, width: CARD.width, height, colour: PALE, radius: 8}],
      texts: [
        {text: title, x, y: CARD.top + 10, size: 12, bold: true, colour: RED},
        ...lines.flatMap(([label, text], index) => {
          const y = CARD.top + CARD.head + index * CARD.line;
          return [
            {text: label, x, y, size: style.size, colour: GREY},
            {text, x: x + CARD.label, y, ...style},
          ];
        }),
      ],
    };
  });
  const side = {width: CARD.logo, height: CARD.logo};
  const place = {x: LEFT + INNER - CARD.logo - PADDING, y: CARD.top + 10, ...side};
  const logos = brand ? [{...place, data: logoPicture(brand, LOGO_PIXELS)}] : [];
  return {...join(...parts, {pictures: logos}), bottom: CARD.top + height};
}

/** Width of a logo in pixels: sharp enough for print, but the file stays small. */
const LOGO_PIXELS = 160;

interface Columns {
  /** Left edge of each plan's column. */
  lefts: readonly number[];
  width: number;
}

function columnsFor(count: number): Columns {
  const width = Math.min(150, 340 / count);
  return {width, lefts: Array.from({length: count}, (_, at) => LEFT + INNER - (count - at) * width)};
}

const TABLE = {head: 74, total: 34, highestRow: 36};

function insurer(company: string, left: number, width: number, top: number): Partial<Page> {
  const side = 38;
  // Breaks the line before the word for "insurance" or "life insurance" at the end of the insurer's name.
  const lines = company.split(/(?=ประกัน(?:ภัย|ชีวิต)$)/);
  return {
    pictures: [
      {x: left + (width - side) / 2, y: top, width: side, height: side, data: logoPicture(company, LOGO_PIXELS)},
    ],
    texts: linesAround(top + 55, lines, {x: left, width, align: 'center', size: 10.5, bold: true}),
  };
}

const rowStyles: Record<'title' | 'cover' | 'total', Style & {ground?: string}> = {
  title: {size: 12, bold: true, colour: RED, ground: TINT},
  cover: {size: 11.5},
  total: {size: 14, bold: true, colour: WHITE, ground: RED},
};

function tableRow(
  [label, ...values]: ComparedRow,
  kind: keyof typeof rowStyles,
  {lefts, width}: Columns,
  y: number,
  height: number,
): Partial<Page> {
  const {ground, ...style} = rowStyles[kind];
  const middle = y + height / 2;
  const labelLines = breakLines(label, lefts[0] - LEFT - PADDING, style);
  return {
    bars: [
      ground
        ? {x: LEFT, y, width: INNER, height, colour: ground, radius: 5}
        : {x: LEFT, y: y + height, width: INNER, height: 0.7, colour: LINE},
    ],
    texts: [
      ...linesAround(middle, labelLines, {x: LEFT + PADDING, ...style}),
      ...values.flatMap((value, at) => linesAround(middle, [value], {x: lefts[at], width, align: 'center', ...style})),
    ],
  };
}

/**
 * Lays out the table that compares the plans. The row height is reduced if the table would otherwise extend below
 * `lowest`.
 */
function comparison({companies, sections, total}: Quotation, top: number, lowest: number): Part {
  const columns = columnsFor(companies.length);
  const rows = sections.flatMap(({title, rows}) => [
    {row: [title] as const, kind: 'title' as const},
    ...rows.map((row) => ({row, kind: 'cover' as const})),
  ]);
  const start = top + TABLE.head;
  const rowHeight = Math.min(TABLE.highestRow, (lowest - TABLE.total - start) / rows.length);
  const end = start + rows.length * rowHeight;
  const heading: TextLine[] = [
    {text: 'แผนประกันที่เสนอ', x: LEFT, y: top + 14, size: 16, bold: true},
    {text: 'จำนวนเงินเป็นบาท', x: LEFT, y: top + 38, size: 10.5, colour: GREY},
  ];
  const parts = join(
    {texts: heading},
    ...companies.map((company, at) => insurer(company, columns.lefts[at], columns.width, top)),
    ...rows.map(({row, kind}, at) => tableRow(row, kind, columns, start + at * rowHeight, rowHeight)),
    tableRow(total, 'total', columns, end, TABLE.total),
  );
  return {...parts, bottom: end + TABLE.total};
}

const NOTES = {head: 19, line: 15};

const notes = (texts: readonly string[], top: number): Partial<Page> => ({
  texts: [
    {text: 'เงื่อนไข', x: LEFT, y: top, size: 12, bold: true, colour: RED},
    ...texts.map((text, at) => ({
      text: `${at + 1}. ${text}`,
      x: LEFT,
      y: top + NOTES.head + at * NOTES.line,
      size: 10.5,
      colour: GREY,
    })),
  ],
});

/** Lays out the footer. It names the seller, unless a customer has requested the quotation. */
function footer({profile: {type_agent, name, cuscode, tel}}: Account): Partial<Page> {
  const isSeller = type_agent === 'sell' || type_agent === 'shared';
  const place = {x: LEFT, y: PAGE.height - FOOT + 16, size: 11};
  const seller = isSeller ? `ผู้เสนอราคา ${name} (${cuscode}) โทร. ${tel}` : '';
  return {
    bars: [{x: 0, y: PAGE.height - FOOT, width: PAGE.width, height: FOOT, colour: PALE}],
    texts: [
      {...place, text: BROKER, bold: true},
      {...place, text: seller, width: INNER, align: 'right'},
    ],
  };
}

function layOut(quotation: Quotation): Page {
  const texts = [...quotation.conditions, ...conditions];
  const notesHeight = NOTES.head + texts.length * NOTES.line;
  const people = cards(quotation);
  const table = comparison(quotation, people.bottom + GAP, PAGE.height - FOOT - notesHeight - 2 * GAP);
  return join(
    letterhead,
    heading(quotation),
    people,
    table,
    notes(texts, table.bottom + GAP),
    footer(quotation.seller),
  );
}

export const printQuotation = (quotation: Quotation): Promise<Buffer> => printPages('ใบเสนอราคา', [layOut(quotation)]);

export const drawQuotation = (quotation: Quotation): Buffer => drawPage(layOut(quotation));
