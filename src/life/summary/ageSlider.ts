/** The ages of the first and the last policy year. */
export interface AgeRange {
  min: number;
  max: number;
}

/** By how much a way along the bar, in points, changes the value. */
export const getValue = (way: number, barHeight: number, {min, max}: AgeRange) =>
  barHeight ? ((max - min) * way) / barHeight : 0;

export const clampAge = (value: number, {min, max}: AgeRange) => Math.min(Math.max(value, min), max);

/** Where on the bar a value stands, in points from its top. */
export const positionOnBar = (value: number, barHeight: number, {min, max}: AgeRange) =>
  max > min ? (barHeight * (value - min)) / (max - min) : 0;

/** Whether a text may stand in the field while an age is typed. */
export const canBecomeAge = (text: string) => /^-?\d*\.?\d*$/.test(text);

/** The age that was typed; nothing while it is no whole age of the range. */
export function parseAge(text: string, {min, max}: AgeRange) {
  const age = Number(text);
  return Number.isInteger(age) && age >= min && age <= max ? age : undefined;
}
