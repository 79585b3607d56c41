// Life screens show the sex in words, and the server knows it by a letter.

export const sexCode = (name: unknown) => (name === 'ชาย' ? 'M' : 'F');
export const sexName = (code: unknown) => (code === 'M' ? 'ชาย' : 'หญิง');

const YEARS_OF_A_CHILD = 15;

/** Whose titles these are. Others, such as ranks and degrees, tell neither sex nor age. */
const titleTraits = new Map<unknown, {sex: string; isChild: boolean}>([
  ['นาย', {sex: 'ชาย', isChild: false}],
  ['นาง', {sex: 'หญิง', isChild: false}],
  ['นางสาว', {sex: 'หญิง', isChild: false}],
  ['เด็กชาย', {sex: 'ชาย', isChild: true}],
  ['เด็กหญิง', {sex: 'หญิง', isChild: true}],
]);

/** Whether somebody may have that title, as far as their sex and age are known. A premium goes by both. */
export function isTitleValidFor(title: unknown, sex: unknown, age?: number): boolean {
  const traits = titleTraits.get(title);
  if (!traits) return true;
  return (!sex || sex === traits.sex) && (age === undefined || age < YEARS_OF_A_CHILD === traits.isChild);
}
