import {stripSeparators} from './digits';

const words: Record<string, string> = {
  ปกติ: 'nor',
  EMS: 'ems',
  Kerry: 'kerry',
  'E-Policy': 'e-policy',
  key: 'งานคีย์มือ',
  auto: 'งานออโต้',
  code: 'งานโอนโค้ด',
  new: 'งานใหม่',
};

/** Turns a shown delivery choice into its code, and a kind of job into its Thai name. */
export const returnStr = (text = '') => (Object.hasOwn(words, text) ? words[text] : text);

/** The amount groups of an instalment plan's label: "(2,000*1)+(1,600*5) บาท" holds "2,000*1" and "1,600*5". */
export const removeChar = (label: string): string[] =>
  label
    .replaceAll('+', ' ')
    .split(' ')
    .slice(0, -1)
    .map((group) => group.replace(/[()]/g, ''));

/** The first item for each value that the items hold under a key. */
export function uniqueKey<T extends object>(key: keyof T, list: readonly T[] = []): T[] {
  const seen = new Set<unknown>();
  return list.filter((item) => !seen.has(item[key]) && seen.add(item[key]));
}

/** The entries of a list that have one value in common. Servers send the number 1 for the text "1". */
export const filterRowsBy = <T extends object>(
  list: readonly T[] | null | undefined,
  key: keyof T,
  value: unknown,
): T[] => (list ?? []).filter((row) => String(row[key]) === String(value));

/** Characters that nobody sees. They come along when something is copied out of a chat or a document. */
const invisible = /[\u00AD\u061C\u200B\u200C\u200E\u200F\u202A-\u202E\u2060-\u206F\uFEFF]/g;

/** What joins and colours emoji, with the sign that stands before it. */
const joiners = /([\u00A9\u00AE\u203C\u2049\u2122-\u2BFF\uDC00-\uDFFF]?)[\u200D\uFE00-\uFE0F]+(?!\u20E3)/g;

/** Several signs that belong to one Thai letter: the marks above and below it, and "า" or "ำ" behind it. */
const thaiMarks = /[\u0E31-\u0E3A\u0E47-\u0E4E]{2,}/g;

/** The marks below a letter, the vowels above it, and the tones. */
const markPlaces = [/[\u0E38-\u0E3A]/g, /[\u0E31\u0E34-\u0E37\u0E47\u0E4D]/g, /[\u0E48-\u0E4C\u0E4E]/g];

/** Each mark once, and in its order: nobody sees in which one they were typed. */
const sortMarks = (marks: string) =>
  markPlaces
    .map((place) => marks.match(place)?.join('') ?? '')
    .join('')
    .replace(/(.)\1+/g, '$1');

/**
 * A text as it reads, with one blank between words. What looks the same can be typed and copied in several ways: "เ" twice
 * for "แ", "ํ" and "า" for "ำ", a mark that a stuck key has doubled. Whoever searches for it finds only the right one.
 */
export const normalizeText = (text: string) =>
  text
    .replace(invisible, '')
    .replace(joiners, (all, emoji) => (emoji ? all : ''))
    .replaceAll('เเ', 'แ')
    .replace(thaiMarks, (all) =>
      /ำ|ํ.*า|า.*ํ/.test(all) ? `${sortMarks(all.replace(/ํ|า|ำ/g, ''))}ำ` : all.replace(/[^า]+/g, sortMarks),
    )
    .replace(/\s+/g, ' ')
    .trim();

/** The same for a text of several lines. */
export const normalizeLines = (text: string) => text.split(/\r?\n/).map(normalizeText).join('\n').trim();

/** A text as it is compared with others: also without capitals, blanks, dashes and commas. */
export const toComparableText = (text: string) => stripSeparators(normalizeText(text)).toLowerCase();

export const fullname = (first: string, second: string) => `${first}-${second}`;

/** The first name out of a whole one, of which the last name is known. Either may have several words. */
export function withoutLastName(name: unknown, lastname: unknown): string {
  const whole = String(name ?? '').trim();
  const last = String(lastname ?? '').trim();
  return last && whole.endsWith(` ${last}`) ? whole.slice(0, -last.length).trim() : whole;
}
