import type {ValueMap} from '@/core/types/form';

const parts = [
  ['เลขที่ ', 'house_no'],
  ['หมู่ ', 'moo_no'],
  ['หมู่บ้าน ', 'mooban'],
  ['ซ.', 'soi'],
  ['ถ.', 'road'],
] as const;

/** The first part of an address line: house number, village, lane and road. */
const street = (answers: ValueMap, suffix = '') =>
  parts.map(([word, part]) => word + (answers[part + suffix] || '-')).join(', ');

/** The end of an address line: sub-district, district, province and postcode. */
const ending = (answers: ValueMap) =>
  ['district', 'amphoe', 'province', 'zipcode'].map((part) => `,${answers[part] || '-'}`).join('');

/** The address on the policy as a single line, as it is sent to insurers. */
export const getAddress = (answers: ValueMap): string => street(answers) + ending(answers);

/**
 * Prepares the address line of a submitted job for correction. Removes the places at its end, as the form has separate
 * fields for them, and the line would otherwise keep the old places when these fields change. Not every job has the
 * places in its line.
 */
export function splitAddressLine(answers: ValueMap): ValueMap {
  const line = String(answers.address ?? '');
  const places = ending(answers);
  return line.endsWith(places) ? {address: line.slice(0, -places.length), endsInPlaces: true} : {};
}

/** Returns the corrected address line, with the places at its end if `splitAddressLine` has removed them. */
export const joinAddressLine = (answers: ValueMap): string =>
  answers.endsInPlaces ? answers.address + ending(answers) : answers.address;

/** The separate delivery address as a single line that ends with the road. Its places are sent in other fields. */
export const getAddressNew = (answers: ValueMap): string => street(answers, '_new');

/** Address fields that aren't part of the address line. */
const inside = ['floor_no', 'room_no'];

/**
 * Returns the initial values of the address fields of a job that may have been submitted before. A correction changes
 * only the address line, not these fields. If the two no longer match, the fields start empty and the user fills them
 * in again.
 */
export function initialAddressAnswers(job: ValueMap, suffix: '' | '_new' = ''): ValueMap {
  const line = job[`address${suffix}`];
  const isCorrected = line && line !== (suffix ? getAddressNew(job) : getAddress(job));
  const keys = [...parts.map(([, part]) => part), ...inside].map((part) => part + suffix);
  return Object.fromEntries(keys.map((key) => [key, (!isCorrected && job[key]) || '']));
}
