import {BROKER} from '@/constants/payment/broker';
import {BAND, letterhead, RED} from '../drawing/letterhead';
import {logoPicture} from '../drawing/logos';
import {breakLines, drawPage, PAGE, type Page, printPages} from '../drawing/page';
import type {Mark} from '../drawing/svg';
import type {Account} from './account';
import type {Fact} from './document';
import {thaiDate} from './papers';

/** A row of the comparison: its label, and a text for each plan. */
export type ComparedRow = readonly [label: string, ...cells: string[]];

export interface ComparedSection {
  title: string;
  rows: readonly ComparedRow[];
}

/** What a customer is offered. */
export interface Quotation {
  /** The line of insurance. */
  type: string;
  number?: string;
  customer: readonly Fact[];
  /** What or who is insured. */
  insured: readonly Fact[];
  /** Brand of the insured car. */
  brand?: string;
  /** The insurer of each plan. */
  companies: readonly string[];
  sections: readonly ComparedSection[];
  total: ComparedRow;
  /** What holds for this quotation. The conditions of every quotation follow. */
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
const WHITE = '#FFFFFF';
const INNER = PAGE.width - 2 * PAGE.margin;
const GAP = 12;
const FOOT = 46;

const join = (...parts: readonly Partial<Page>[]): Page => ({
  bars: parts.flatMap(({bars = []}) => bars),
  pictures: parts.flatMap(({pictures = []}) => pictures),
  marks: parts.flatMap(({marks = []}) => marks),
});

/** Lines of a text, centred on a height. */
const linesAround = (middle: number, lines: readonly string[], mark: Omit<Mark, 'text' | 'y'>): Mark[] =>
  lines.map((text, at) => ({
    ...mark,
    text,
    y: middle + (at - lines.length / 2 + 0.5) * mark.size * 1.25 - mark.size * 0.47,
  }));

function heading({type, number}: Quotation): Partial<Page> {
  const place = {x: PAGE.margin, width: INNER, align: 'right', colour: WHITE} as const;
  const about = [type, number && `เลขที่ ${number}`, `วันที่ ${thaiDate()}`].filter(Boolean).join('  |  ');
  return {
    marks: [
      {...place, text: 'ใบเสนอราคา', y: 16, size: 26, bold: true},
      {...place, text: about, y: 50, size: 11},
    ],
  };
}

const CARD = {width: (INNER - GAP) / 2, head: 30, label: 62, line: 17};

interface CardLine {
  label: string;
  text: string;
}

/** The lines of a card's facts. Only the first line of a long value has a label. */
const cardLines = (facts: readonly Fact[], width: number): CardLine[] =>
  facts.flatMap(([label, value]) =>
    breakLines(value || '-', width, {size: 11.5, bold: true}).map((text, at) => ({label: at ? '' : label, text})),
  );

const card = (x: number, height: number, title: string, lines: readonly CardLine[]): Partial<Page> => ({
  bars: [{x, y: BAND + 16, width: CARD.width, height, colour: PALE, radius: 8}],
  marks: [
    {text: title, x: x + GAP, y: BAND + 25, size: 12, bold: true, colour: RED},
    ...lines.flatMap(({label, text}, at) => {
      const y = BAND + 16 + CARD.head + at * CARD.line;
      return [
        {text: label, x: x + GAP, y, size: 11.5, colour: GREY},
        {text, x: x + GAP + CARD.label, y, size: 11.5, bold: true},
      ];
    }),
  ],
});

const TABLE_HEAD = 74;
/** Where an insurer's name breaks: before "insurance" or "life insurance". */
const KIND = /(?=ประกัน(?:ภัย|ชีวิต)$)/;

/** The plans beside one another, with the insurers' logos above them. */
function comparison({companies, sections, total}: Quotation, top: number, rowHeight: number): Page {
  const width = Math.min(150, 340 / companies.length);
  const right = PAGE.margin + INNER;
  const columns = companies.map((_, at) => right - (companies.length - at) * width);
  const labelWidth = columns[0] - PAGE.margin - 2 * GAP;
  const label = {x: PAGE.margin + GAP};
  const cells = (texts: readonly string[], middle: number, style: Pick<Mark, 'size' | 'bold' | 'colour'>) =>
    texts.flatMap((text, at) => linesAround(middle, [text], {x: columns[at], width, align: 'center', ...style}));

  const heads = companies.map(
    (company, at): Partial<Page> => ({
      pictures: [{x: columns[at] + width / 2 - 19, y: top, width: 38, height: 38, data: logoPicture(company, 160)}],
      marks: linesAround(top + 55, company.split(KIND), {
        x: columns[at],
        width,
        align: 'center',
        size: 10,
        bold: true,
      }),
    }),
  );
  const rows = sections.flatMap(({title, rows}) => [[title] as const, ...rows]);
  const body = rows.map(([text, ...values], at): Partial<Page> => {
    const y = top + TABLE_HEAD + at * rowHeight;
    const middle = y + rowHeight / 2;
    if (!values.length)
      return {
        bars: [{x: PAGE.margin, y, width: INNER, height: rowHeight, colour: TINT, radius: 4}],
        marks: linesAround(middle, [text], {...label, size: 11.5, bold: true, colour: RED}),
      };
    return {
      bars: [{x: PAGE.margin, y: y + rowHeight, width: INNER, height: 0.5, colour: '#E4E5E9'}],
      marks: [
        ...linesAround(middle, breakLines(text, labelWidth, {size: 11}), {...label, size: 11}),
        ...cells(values, middle, {size: 11.5}),
      ],
    };
  });
  const y = top + TABLE_HEAD + rows.length * rowHeight;
  const [text, ...prices] = total;
  const sum: Partial<Page> = {
    bars: [{x: PAGE.margin, y, width: INNER, height: TOTAL, colour: RED, radius: 6}],
    marks: [
      ...linesAround(y + TOTAL / 2, [text], {...label, size: 13, bold: true, colour: WHITE}),
      ...cells(prices, y + TOTAL / 2, {size: companies.length > 3 ? 13 : 15, bold: true, colour: WHITE}),
    ],
  };
  const title: Mark[] = [
    {text: 'แผนประกันที่เสนอ', x: PAGE.margin, y: top + 14, size: 16, bold: true},
    {text: 'จำนวนเงินเป็นบาท', x: PAGE.margin, y: top + 38, size: 10.5, colour: GREY},
  ];
  return join({marks: title}, ...heads, ...body, sum);
}

const TOTAL = 34;

const notes = (top: number, lines: readonly string[]): Partial<Page> => ({
  marks: [
    {text: 'เงื่อนไข', x: PAGE.margin, y: top, size: 12, bold: true, colour: RED},
    ...lines.map((text, at) => ({text, x: PAGE.margin, y: top + 19 + at * 15, size: 10.5, colour: GREY})),
  ],
});

function foot({profile: {type_agent, name, cuscode, tel}}: Account): Partial<Page> {
  const isSeller = type_agent === 'sell' || type_agent === 'shared';
  const y = PAGE.height - FOOT + 16;
  return {
    bars: [{x: 0, y: PAGE.height - FOOT, width: PAGE.width, height: FOOT, colour: PALE}],
    marks: [
      {text: BROKER, x: PAGE.margin, y, size: 11, bold: true},
      ...(isSeller
        ? [
            {
              text: `ผู้เสนอราคา ${name} (${cuscode}) โทร. ${tel}`,
              x: PAGE.margin,
              width: INNER,
              y,
              size: 11,
              align: 'right',
            } as const,
          ]
        : []),
    ],
  };
}

/** Fills a page: the fewer rows there are, the higher each is. */
function layOut(quotation: Quotation): Page {
  const {customer, insured, brand, sections, seller} = quotation;
  const textWidth = CARD.width - CARD.label - 2 * GAP;
  const people = cardLines(customer, textWidth);
  const things = cardLines(insured, textWidth - (brand ? 50 : 0));
  const cardHeight = CARD.head + Math.max(people.length, things.length, 3) * CARD.line + 8;
  const right = PAGE.margin + CARD.width + GAP;
  const lines = [...quotation.conditions, ...conditions].map((text, at) => `${at + 1}. ${text}`);
  const top = BAND + 16 + cardHeight + 16;
  const rowCount = sections.reduce((sum, {rows}) => sum + rows.length + 1, 0);
  const room = PAGE.height - FOOT - top - TABLE_HEAD - TOTAL - (19 + lines.length * 15) - 30;
  const rowHeight = Math.min(36, room / rowCount);
  const bottom = top + TABLE_HEAD + rowCount * rowHeight + TOTAL;
  return join(
    letterhead,
    heading(quotation),
    card(PAGE.margin, cardHeight, 'ผู้ขอเอาประกันภัย', people),
    card(right, cardHeight, brand ? 'รถยนต์' : 'รายละเอียด', things),
    {
      pictures: brand
        ? [{x: right + CARD.width - 60, y: BAND + 26, width: 50, height: 50, data: logoPicture(brand, 160)}]
        : [],
    },
    comparison(quotation, top, rowHeight),
    notes(bottom + 16, lines),
    foot(seller),
  );
}

export const printQuotation = (quotation: Quotation): Promise<Buffer> => printPages('ใบเสนอราคา', [layOut(quotation)]);

export const drawQuotation = (quotation: Quotation): Buffer => drawPage(layOut(quotation));
