import {BUDDHIST_ERA, toDate} from '@/core/lib/dates/dates';
import type {NamedDriver} from '@/core/records/job';
import type {FieldOption} from '@/core/types/form';

/** Returns the drivers that the plan names. Quotations store the list as a JSON string. */
export function parseNamedDrivers(drivers: string | readonly NamedDriver[] | null = []): readonly NamedDriver[] {
  if (typeof drivers !== 'string') return drivers ?? [];
  try {
    const list = JSON.parse(drivers);
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

/**
 * Maps a driver's birth year in a plan to the first and last birth year of the age band on which the premium is based.
 */
const ageBands: Readonly<Record<number, readonly [first: number, last: number]>> = {
  2005: [1999, 2005],
  1998: [1988, 1998],
  1987: [1973, 1987],
  1973: [1800, 1972],
};

/** Returns the birth years that can be selected for a driver. `years` contains years of the Buddhist era. */
export function allowedBirthYears({birthDate}: NamedDriver, years: readonly FieldOption[]): readonly FieldOption[] {
  const year = toDate(birthDate)?.getFullYear();
  if (!year) return years;
  const [first, last] = ageBands[year] ?? [0, year];
  return years.filter(({value}) => {
    const born = Number(value) - BUDDHIST_ERA;
    return born >= first && born <= last;
  });
}
