/** Whether an answer is still missing. The number 0 and an empty list are none; the text "0" and any record are. */
export const isEmptyAnswer = (answer: unknown): boolean => !answer || (Array.isArray(answer) && String(answer) === '');

/** Whether a record or a list holds an empty answer. One without entries holds none, so it is complete. */
export const isEmpty = (answers: object): boolean => Object.values(answers).some(isEmptyAnswer);
