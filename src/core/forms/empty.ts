/**
 * Whether an answer is missing. The number 0, `false` and an empty list are treated as missing, but not the string "0".
 */
export const isEmptyAnswer = (answer: unknown): boolean => !answer || (Array.isArray(answer) && String(answer) === '');

/** Whether an object or a list contains an empty answer. Returns `false` if it has no entries at all. */
export const isEmpty = (answers: object): boolean => Object.values(answers).some(isEmptyAnswer);
