import {BUDDHIST_ERA, dateText, toDate} from '@/core/lib/dates/dates';
import type {ValueMap} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';

// What the job forms read out of a payment record.

/** The year is of the Buddhist era, as in the lists. */
export function birthParts(birthDate: unknown): ValueMap {
  const date = toDate(birthDate);
  return {
    birth_day: date ? dateText(date, 'DD') : '',
    birth_month: date ? dateText(date, 'MM') : '',
    birth_year: date ? String(date.getFullYear() + BUDDHIST_ERA) : '',
  };
}

/** A company has one name, which may consist of several words. The last name of a person stands by itself. */
export function nameOf({name}: OpenRecord, isCompany: boolean): string {
  const whole = String(name ?? '').trim();
  return isCompany ? whole : whole.split(/\s+/)[0];
}

/** Who only asked for a price gave the whole name in one. */
export const lastNameOf = ({name, lastname}: OpenRecord): string =>
  lastname ||
  String(name ?? '')
    .trim()
    .split(/\s+/)
    .slice(1)
    .join(' ');

/** The name after another holder type was chosen. One that the user has typed stays. */
export const renamed = (record: OpenRecord, name: unknown, isCompany: boolean) =>
  name === nameOf(record, !isCompany) ? nameOf(record, isCompany) : name;
