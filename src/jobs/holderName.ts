import {listOf} from '@/core/forms/given';
import {withoutLastName} from '@/core/lib/text/text';
import type {JobRecord} from '@/core/records/job';
import type {FieldOption} from '@/core/types/form';
import type {OpenRecord} from '@/core/types/records';
import {juristicPerson} from '@/forms/fields/holder';

// How the holder of a policy is called. Payment records hold the name of whoever asked for the price.

/** Whether a company holds the policy: its title says so. New jobs begin with the type itself as title. */
export const isCompany = ({title, data_title}: OpenRecord): boolean =>
  title === juristicPerson ||
  listOf<FieldOption>(data_title).some(({label, type}) => label === title && type === juristicPerson);

/**
 * A company has one name, which may consist of several words. The last name of a person stands by itself; as long as it
 * isn't known, it begins with the second word.
 */
export function nameOf({name, lastname}: OpenRecord, isCompany: boolean): string {
  const whole = String(name ?? '').trim();
  if (isCompany) return whole;
  return lastname ? withoutLastName(whole, lastname) : whole.split(/\s+/)[0];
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

/** The last name that goes with a job. A company has none, though the record may still hold one. */
export const sentLastName = ({type_holder, lastname}: JobRecord): string =>
  type_holder === juristicPerson ? '' : (lastname ?? '');

/** Whom the policy names. */
export const holderName = (job: JobRecord): string => [job.name, sentLastName(job)].filter(Boolean).join(' ');
