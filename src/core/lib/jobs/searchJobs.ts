import {provinces} from '@/constants/motor/provinces';
import {stripSeparators, toArabicDigits} from '@/core/lib/text/digits';
import {normalizeText, toComparableText} from '@/core/lib/text/text';
import type {OpenRecord} from '@/core/types/records';

/** In which fields a work list searches. */
export interface SearchedFields<Key extends string = string> {
  /** Numbers and plates, found in any letter case, with and without their dashes and blanks. */
  codes?: readonly Key[];
  /** Names, found as they read. */
  names?: readonly Key[];
}

/** A plate or the beginning of one, without blanks and dashes. */
const plate = /^(\d?[ก-ฮ]{1,3}\d{1,4}|\d[ก-ฮ]{1,3})$/;
/** Trucks have digits only. So has the end of a quotation number, but more of them. */
const truckPlate = /^\d{2}[-\s]\d{4}$/;
const isPlate = (text: string) => plate.test(stripSeparators(text)) || truckPlate.test(text);

/** A searched text; of a plate only its number, without blanks and dashes. People add the province: 1กข 1234 กทม. */
export function normalizeKeyword(typed: string) {
  const text = normalizeText(typed);
  if (isPlate(text)) return stripSeparators(text);
  const [, number = '', place = ''] = /^(.*\d)[-\s]*([^\d\s.ฯ]+)[.ฯ]*$/.exec(toArabicDigits(text)) ?? [];
  return isPlate(number) && provinces.includes(` ${place}`) ? stripSeparators(number) : text;
}

/** The jobs in which a text occurs; all of them for an empty text. */
export function searchJobs<T extends OpenRecord>(
  jobs: readonly T[],
  text: string,
  {codes = ['quo_num', 'number_car'], names = ['name']}: SearchedFields = {},
): readonly T[] {
  const name = normalizeText(text);
  if (!name) return jobs;
  const code = toComparableText(normalizeKeyword(name));
  const toText = (value: unknown) => (value ? String(value) : '');
  return jobs.filter(
    (job) =>
      codes.some((field) => toComparableText(toText(job[field])).includes(code)) ||
      names.some((field) => normalizeText(toText(job[field])).includes(name)),
  );
}
