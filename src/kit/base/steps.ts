/** Parses an amount. Returns 0 for text that isn't a number, such as "ไม่ระบุ". */
const parseAmount = (value: unknown) => Number(String(value || 0).replace(/,|(?!^)-/g, '')) || 0;

/** Returns the answer of a numeric field after a press on its plus or minus button. The value isn't clamped. */
export const addStep = (value: unknown, step: number) => parseAmount(value) + step;

/** Amount by which the plus and minus buttons change a numeric field whose `numPlus` is missing or 0. */
export const DEFAULT_STEP = 10_000;
