/**
 * Whether an answer counts as missing. The number 0, `false` and an empty list do; the string "0" and any object don't.
 */
export const isEmptyAnswer = (answer: unknown): boolean => !answer || (Array.isArray(answer) && String(answer) === '');

/** Whether an object or a list contains an empty answer. Returns `false` if it has no entries at all. */
export const isEmpty = (answers: object): boolean => Object.values(answers).some(isEmptyAnswer);
