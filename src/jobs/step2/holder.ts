import {BUDDHIST_ERA} from '@/core/lib/dates/dates';
import type {JobRecord} from '@/core/records/job';
import type {OpenRecord} from '@/core/types/records';
import {juristicPerson} from '@/forms/fields/holder';

/** A company has none, though the record may still hold that of the person who asked for the quotation. */
export const lastnameOf = ({type_holder, lastname}: JobRecord): string =>
  type_holder === juristicPerson ? '' : (lastname ?? '');

/** Whom the policy names. */
export const holderName = (job: JobRecord): string => [job.name, lastnameOf(job)].filter(Boolean).join(' ');

/** The forms ask for years of the Buddhist era, the servers want those of the common era. */
export function birthDate(record: OpenRecord, prefix = ''): string {
  const [year, month, day] = ['year', 'month', 'day'].map((part) => record[`${prefix}birth_${part}`]);
  return Number(year) ? `${Number(year) - BUDDHIST_ERA}-${month}-${day}` : '';
}
