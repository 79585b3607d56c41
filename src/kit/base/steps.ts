/** The amount that a text shows; 0 for one that shows none, such as "ไม่ระบุ". */
const parseAmount = (value: unknown) => Number(String(value || 0).replace(/,|(?!^)-/g, '')) || 0;

/** The answer of a numeric field after a press on one of its buttons. It has no bounds. */
export const addStep = (value: unknown, step: number) => parseAmount(value) + step;

/** The step of a field that names none, or 0. */
export const DEFAULT_STEP = 10_000;
