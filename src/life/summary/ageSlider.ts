/** The insured's ages in the first and the last policy year. */
export interface AgeRange {
  min: number;
  max: number;
}

/** Converts the distance of a drag, in points, to years. */
export const getValue = (distance: number, barHeight: number, {min, max}: AgeRange) =>
  barHeight ? ((max - min) * distance) / barHeight : 0;

export const clampAge = (value: number, {min, max}: AgeRange) => Math.min(Math.max(value, min), max);

/** Returns the position of a value on the bar, in points from the top. */
export const positionOnBar = (value: number, barHeight: number, {min, max}: AgeRange) =>
  max > min ? (barHeight * (value - min)) / (max - min) : 0;

/** Whether a typed text is a number or the beginning of one. */
export const canBecomeNumber = (text: string) => /^-?\d*\.?\d*$/.test(text);

/** Returns the typed age, or `undefined` if it isn't a whole number within the range. */
export function parseAge(text: string, {min, max}: AgeRange) {
  const age = Number(text);
  return Number.isInteger(age) && age >= min && age <= max ? age : undefined;
}
