const LETTER = /[\p{L}\p{M}\p{N}]/u;

/** Counts the letters, combining marks and digits in a text. */
export const countLetters = (text: string) => Array.from(text).filter((character) => LETTER.test(character)).length;

/**
 * Returns the position of the caret in a text that the app has changed: before the last `lettersBehind` letters and
 * digits. At a comma, the caret is placed so that the next press of Backspace (or of Delete, with `deletesForward`)
 * deletes a digit instead of the comma.
 */
export function caretPosition(text: string, lettersBehind: number, deletesForward = false): number {
  let position = text.length;
  while (position > 0 && countLetters(text.slice(position)) < lettersBehind) position--;
  return !deletesForward && text[position - 1] === ',' ? position - 1 : position;
}
