/** Returns the Thai word for years of age, which differs for children. */
export const ageUnit = (age: number) => (age > 12 ? 'ปี' : 'ขวบ');
