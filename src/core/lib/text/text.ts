import {toList} from '@/core/forms/given';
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

/**
 * Converts the label of a delivery method to its code, and the code of a job type to its Thai name. Returns any other
 * text unchanged.
 */
export const returnStr = (text = '') => (Object.hasOwn(words, text) ? words[text] : text);

/**
 * Returns the amount groups in the label of an instalment plan: "2,000*1" and "1,600*5" for the label
 * "(2,000*1)+(1,600*5) บาท".
 */
export const removeChar = (label: string): string[] =>
  label
    .replaceAll('+', ' ')
    .split(' ')
    .slice(0, -1)
    .map((group) => group.replace(/[()]/g, ''));

/** Removes the items whose value for `key` has already occurred in the list. */
export function uniqueKey<T extends object>(key: keyof T, list: readonly T[] = []): T[] {
  const seen = new Set<unknown>();
  return list.filter((item) => !seen.has(item[key]) && seen.add(item[key]));
}

/**
 * Returns the rows that have the given value for `key`. The number 1 matches the string "1", as servers may send
 * either.
 */
export const filterRowsBy = <T extends object>(
  list: readonly (T | null)[] | '' | null | undefined,
  key: keyof T,
  value: unknown,
): T[] => toList(list).filter((row) => String(row[key]) === String(value));

/** Invisible characters, which are often included when text is copied from a chat or a document. */
const invisible = /[\u00AD\u061C\u200B\u200C\u200E\u200F\u202A-\u202E\u2060-\u206F\uFEFF]/g;

/**
 * Invisible characters that join emoji or select their style. `normalizeThaiText` removes them unless they follow an
 * emoji, which the group captures. Those in keycap emoji are excluded separately, as they follow a character such as a
 * digit.
 */
const joiners = /([\u00A9\u00AE\u203C\u2049\u2122-\u2BFF\uDC00-\uDFFF]?)[\u200D\uFE00-\uFE0F]+(?!\u20E3)/g;

/** Two or more marks that belong to one Thai letter: those above and below it, and "า" or "ำ" after it. */
const thaiMarks = /[\u0E31-\u0E3A\u0E47-\u0E4E]{2,}/g;

/** The marks of a Thai letter in their normalised order: those below it, the vowels above it, and those on top. */
const markGroups = [/[\u0E38-\u0E3A]/g, /[\u0E31\u0E34-\u0E37\u0E47\u0E4D]/g, /[\u0E48-\u0E4C\u0E4E]/g];

/** Sorts the marks of a letter, as the order in which they were typed isn't visible, and removes duplicates. */
const sortMarks = (marks: string) =>
  markGroups
    .map((group) => marks.match(group)?.join('') ?? '')
    .join('')
    .replace(/(.)\1+/g, '$1');

/**
 * Converts Thai words that look the same to the same spelling, so that a search finds them all. For example, users may
 * type "เ" twice for "แ", or "ํ" and "า" for "ำ". Also reduces white space to single spaces.
 */
export const normalizeThaiText = (text: string) =>
  text
    .replace(invisible, '')
    .replace(joiners, (all, emoji) => (emoji ? all : ''))
    .replaceAll('เเ', 'แ')
    .replace(thaiMarks, (all) =>
      /ำ|ํ.*า|า.*ํ/.test(all) ? `${sortMarks(all.replace(/ํ|า|ำ/g, ''))}ำ` : all.replace(/[^า]+/g, sortMarks),
    )
    .replace(/\s+/g, ' ')
    .trim();

/** Normalises each line of a text, and removes empty lines at its start and end. */
export const normalizeLines = (text: string) => text.split(/\r?\n/).map(normalizeThaiText).join('\n').trim();

/**
 * Normalises text for comparisons: like `normalizeThaiText`, but also in lower case, with Arabic digits, and without
 * spaces, dashes and commas.
 */
export const toComparableText = (text: string) => stripSeparators(normalizeThaiText(text)).toLowerCase();

export const fullname = (first: string, second: string) => `${first}-${second}`;

/** Removes a known last name from the end of a full name. First and last names can consist of several words. */
export function withoutLastName(name: unknown, lastname: unknown): string {
  const whole = String(name ?? '').trim();
  const last = String(lastname ?? '').trim();
  return last && whole.endsWith(` ${last}`) ? whole.slice(0, -last.length).trim() : whole;
}
