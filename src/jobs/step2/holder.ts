import type {JobRecord} from '@/core/records/job';
import {juristicPerson} from '@/forms/fields/holder';

/** A company has none, though the record may still hold that of the person who asked for the quotation. */
export const lastnameOf = ({type_holder, lastname}: JobRecord): string =>
  type_holder === juristicPerson ? '' : (lastname ?? '');

/** Whom the policy names. */
export const holderName = (job: JobRecord): string => [job.name, lastnameOf(job)].filter(Boolean).join(' ');
