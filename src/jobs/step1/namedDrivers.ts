import {BUDDHIST_ERA, toDate} from '@/core/lib/dates/dates';
import type {NamedDriver} from '@/core/records/job';
import type {FieldOption} from '@/core/types/form';

/** The drivers whom the plan names. Quotations keep the list as JSON text. */
export function parseNamedDrivers(given: string | readonly NamedDriver[] | null = []): readonly NamedDriver[] {
  if (typeof given !== 'string') return given ?? [];
  try {
    const list = JSON.parse(given);
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

/** The birth years of the age band for which the premium was worked out, by the year that stands for it. */
const bands: Readonly<Record<number, readonly [first: number, last: number]>> = {
  2005: [1999, 2005],
  1998: [1988, 1998],
  1987: [1973, 1987],
  1973: [1800, 1972],
};

/** The years that can be chosen for a driver, out of a list by the Buddhist era. */
export function allowedBirthYears({birthDate}: NamedDriver, years: readonly FieldOption[]): readonly FieldOption[] {
  const year = toDate(birthDate)?.getFullYear();
  if (!year) return years;
  const [first, last] = bands[year] ?? [0, year];
  return years.filter(({value}) => {
    const born = Number(value) - BUDDHIST_ERA;
    return born >= first && born <= last;
  });
}
