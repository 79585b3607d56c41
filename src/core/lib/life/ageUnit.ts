/** Ages are counted in years, which have a word of their own for children. */
export const ageUnit = (age: number) => (age > 12 ? 'ปี' : 'ขวบ');
