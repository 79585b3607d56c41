/** Returns the Thai word for years of age, which is a different one for children. */
export const ageUnit = (age: number) => (age > 12 ? 'ปี' : 'ขวบ');
