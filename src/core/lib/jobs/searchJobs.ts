import {provinces} from '@/constants/motor/provinces';
import {stripSeparators, toArabicDigits} from '@/core/lib/text/digits';
import {normalizeThaiText, toComparableText} from '@/core/lib/text/text';
import type {OpenRecord} from '@/core/types/records';

/** The fields in which a job list searches. */
export interface SearchedFields<Key extends string = string> {
  /** Quotation numbers, licence plates and similar codes. The search ignores case, spaces, dashes and commas. */
  codes?: readonly Key[];
  /** Names. The search is case-sensitive, but ignores differences that aren't visible, such as doubled Thai marks. */
  names?: readonly Key[];
}

/** Matches a licence plate without spaces and dashes, or its beginning if this contains both digits and letters. */
const plate = /^(\d?[ก-ฮ]{1,3}\d{1,4}|\d[ก-ฮ]{1,3})$/;
/** Matches the licence plate of a truck, such as 70-1234, but not the end of a quotation number, such as 05-00001. */
const truckPlate = /^\d{2}[-\s]\d{4}$/;
const isPlate = (text: string) => plate.test(stripSeparators(text)) || truckPlate.test(text);

/**
 * Normalises a search text. If it is a licence plate, also removes spaces, dashes and the province: "1กข 1234 กทม."
 * becomes "1กข1234".
 */
export function normalizeKeyword(typed: string) {
  const text = normalizeThaiText(typed);
  if (isPlate(text)) return stripSeparators(text);
  const [, number = '', place = ''] = /^(.*\d)[-\s]*([^\d\s.ฯ]+)[.ฯ]*$/.exec(toArabicDigits(text)) ?? [];
  return isPlate(number) && provinces.includes(` ${place}`) ? stripSeparators(number) : text;
}

/** Returns the jobs that contain a text, or all jobs if the text is empty. */
export function searchJobs<T extends OpenRecord>(
  jobs: readonly T[],
  text: string,
  {codes = ['quo_num', 'number_car'], names = ['name']}: SearchedFields = {},
): readonly T[] {
  const name = normalizeThaiText(text);
  if (!name) return jobs;
  const code = toComparableText(normalizeKeyword(name));
  const toText = (value: unknown) => (value ? String(value) : '');
  return jobs.filter(
    (job) =>
      codes.some((field) => toComparableText(toText(job[field])).includes(code)) ||
      names.some((field) => normalizeThaiText(toText(job[field])).includes(name)),
  );
}
