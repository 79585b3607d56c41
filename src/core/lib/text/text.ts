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
export const rowsWith = <T extends object>(list: readonly T[] | null | undefined, key: keyof T, value: unknown): T[] =>
  (list ?? []).filter((row) => String(row[key]) === String(value));

/** A name with one blank between its parts. Copied from a table or a document, it may have a tab or two blanks there. */
export const evenlySpaced = (name: string) => name.trim().replace(/\s+/g, ' ');

export const fullname = (first: string, second: string) => `${first}-${second}`;

/** The first name out of a whole one, of which the last name is known. Either may have several words. */
export function withoutLastName(name: unknown, lastname: unknown): string {
  const [whole, last] = [name, lastname].map((text) => String(text ?? '').trim());
  return last && whole.endsWith(` ${last}`) ? whole.slice(0, -last.length).trim() : whole;
}
