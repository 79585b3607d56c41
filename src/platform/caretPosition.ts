const LETTER = /[\p{L}\p{M}\p{N}]/u;

/** Counts the letters and digits in a text. */
export const countLetters = (text: string) => Array.from(text).filter((character) => LETTER.test(character)).length;

/**
 * Returns the position of the caret in a text that the app has changed, so that as many letters and digits follow as
 * before. The caret is placed before a comma: after it, Backspace would only delete the comma, which is added again at
 * once. For the Delete key, the caret is placed after the comma for the same reason.
 */
export function caretPosition(text: string, lettersBehind: number, deletesForward = false): number {
  let place = text.length;
  while (place > 0 && countLetters(text.slice(place)) < lettersBehind) place--;
  return !deletesForward && text[place - 1] === ',' ? place - 1 : place;
}
