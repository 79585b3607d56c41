// Life insurance screens show the sex as a word, whereas the server uses a letter.

export const sexCode = (name: unknown) => (name === 'ชาย' ? 'M' : 'F');
export const sexName = (code: unknown) => (code === 'M' ? 'ชาย' : 'หญิง');

/** Age from which people have the titles of adults. */
const ADULT_TITLE_AGE = 15;

/** The sex and the age group that a title implies. Ranks and degrees are missing, as they imply neither. */
const titleTraits = new Map<unknown, {sex: string; isChild: boolean}>([
  ['นาย', {sex: 'ชาย', isChild: false}],
  ['นาง', {sex: 'หญิง', isChild: false}],
  ['นางสาว', {sex: 'หญิง', isChild: false}],
  ['เด็กชาย', {sex: 'ชาย', isChild: true}],
  ['เด็กหญิง', {sex: 'หญิง', isChild: true}],
]);

/** Whether a title is possible for a person of this sex and age. If either is unknown, only the other is checked. */
export function isTitleValidFor(title: unknown, sex: unknown, age?: number): boolean {
  const traits = titleTraits.get(title);
  if (!traits) return true;
  return (!sex || sex === traits.sex) && (age === undefined || age < ADULT_TITLE_AGE === traits.isChild);
}
