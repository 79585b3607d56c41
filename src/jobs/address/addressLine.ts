import type {ValueMap} from '@/core/types/form';

const parts = [
  ['เลขที่ ', 'house_no'],
  ['หมู่ ', 'moo_no'],
  ['หมู่บ้าน ', 'mooban'],
  ['ซ.', 'soi'],
  ['ถ.', 'road'],
] as const;

/** House, village, lane and road on one line. */
const street = (answers: ValueMap, suffix = '') =>
  parts.map(([word, part]) => word + (answers[part + suffix] || '-')).join(', ');

/** The places with which the line ends. */
const ending = (answers: ValueMap) =>
  ['district', 'amphoe', 'province', 'zipcode'].map((part) => `,${answers[part] || '-'}`).join('');

/** The address on the policy, as insurers get it. */
export const getAddress = (answers: ValueMap): string => street(answers) + ending(answers);

/**
 * A line that was handed in, to be corrected. Its places have fields of their own there, and would stay behind when those
 * change. Not every job has them in its line.
 */
export function splitAddressLine(answers: ValueMap): ValueMap {
  const line = String(answers.address ?? '');
  const places = ending(answers);
  return line.endsWith(places) ? {address: line.slice(0, -places.length), endsInPlaces: true} : {};
}

/** The corrected line, which ends as it did before. */
export const joinAddressLine = (answers: ValueMap): string =>
  answers.endsInPlaces ? answers.address + ending(answers) : answers.address;

/** The other delivery address up to the road; its places are sent beside it. */
export const getAddressNew = (answers: ValueMap): string => street(answers, '_new');

/** Parts of an address that stand in no line. */
const inside = ['floor_no', 'room_no'];

/**
 * The parts of an address of a job that may have been handed in before. A correction changes the line alone: then they are
 * asked for again.
 */
export function initialAddressAnswers(job: ValueMap, suffix: '' | '_new' = ''): ValueMap {
  const line = job[`address${suffix}`];
  const isCorrected = line && line !== (suffix ? getAddressNew(job) : getAddress(job));
  const keys = [...parts.map(([, part]) => part), ...inside].map((part) => part + suffix);
  return Object.fromEntries(keys.map((key) => [key, (!isCorrected && job[key]) || '']));
}
