import type {JobRecord} from '@/core/records/job';
import type {ValueMap} from '@/core/types/form';
import type {EditedJob} from '../formAnswers';

const parts = [
  ['เลขที่ ', 'house_no'],
  ['หมู่ ', 'moo_no'],
  ['หมู่บ้าน ', 'mooban'],
  ['ซ.', 'soi'],
  ['ถ.', 'road'],
] as const;

/** Returns the first part of an address line: house number, village, lane and road. */
const streetText = (answers: ValueMap, suffix = '') =>
  parts.map(([label, part]) => label + (answers[part + suffix] || '-')).join(', ');

/** Returns the end of an address line: sub-district, district, province and postcode. */
const placesText = ({district, amphoe, province, zipcode}: Partial<JobRecord>) =>
  [district, amphoe, province, zipcode].map((place) => `,${place || '-'}`).join('');

/** Returns the address on the policy as a single line. */
export const getAddress = (answers: ValueMap): string => streetText(answers) + placesText(answers);

/**
 * Removes the sub-district, district, province and postcode from a submitted job's address line if it ends with them,
 * as the correction form has separate fields for them. `restoreFullAddressLine` adds them again.
 */
export function splitAddressLine(answers: EditedJob): EditedJob {
  const line = String(answers.address ?? '');
  const places = placesText(answers);
  return line.endsWith(places) ? {address: line.slice(0, -places.length), endsInPlaces: true} : {};
}

/**
 * Returns the corrected address line. Adds the sub-district, district, province and postcode if `splitAddressLine` has
 * removed them.
 */
export const restoreFullAddressLine = (answers: EditedJob): string =>
  (answers.address ?? '') + (answers.endsInPlaces ? placesText(answers) : '');

/**
 * Joins the house number, village, lane and road of the separate delivery address into a single line. The rest of the
 * address is sent in separate fields.
 */
export const getAddressNew = (answers: ValueMap): string => streetText(answers, '_new');

/** Address fields that aren't part of the address line. */
const unlistedParts = ['floor_no', 'room_no'];

/**
 * Returns the initial house number, village, lane, road, floor and room for a job's form. They are empty if the address
 * line has been corrected, as they would no longer match it.
 */
export function initialAddressAnswers(job: ValueMap, suffix: '' | '_new' = ''): ValueMap {
  const line = job[`address${suffix}`];
  const isCorrected = line && line !== (suffix ? getAddressNew(job) : getAddress(job));
  const keys = [...parts.map(([, part]) => part), ...unlistedParts].map((part) => part + suffix);
  return Object.fromEntries(keys.map((key) => [key, (!isCorrected && job[key]) || '']));
}
