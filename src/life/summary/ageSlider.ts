/** The ages of the first and the last policy year. */
export interface AgeRange {
  min: number;
  max: number;
}

/** Returns by how much the value changes when the handle is dragged along the bar by `distance` points. */
export const getValue = (distance: number, barHeight: number, {min, max}: AgeRange) =>
  barHeight ? ((max - min) * distance) / barHeight : 0;

export const clampAge = (value: number, {min, max}: AgeRange) => Math.min(Math.max(value, min), max);

/** Returns the position of a value on the bar, in points from the top. */
export const positionOnBar = (value: number, barHeight: number, {min, max}: AgeRange) =>
  max > min ? (barHeight * (value - min)) / (max - min) : 0;

/** Whether the slider's text field accepts a text while the user is typing an age. */
export const canBecomeAge = (text: string) => /^-?\d*\.?\d*$/.test(text);

/** Returns the typed age, or `undefined` if it isn't a whole number within the range. */
export function parseAge(text: string, {min, max}: AgeRange) {
  const age = Number(text);
  return Number.isInteger(age) && age >= min && age <= max ? age : undefined;
}
