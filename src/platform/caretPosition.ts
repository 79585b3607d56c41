const LETTER = /[\p{L}\p{M}\p{N}]/u;

/** Counts the letters, combining marks and digits in a text. */
export const countLetters = (text: string) => Array.from(text).filter((character) => LETTER.test(character)).length;

/**
 * Returns the position of the caret in a text that the app has changed. The number of letters and digits after the
 * caret (`lettersBehind`) stays the same. Next to a comma, the caret is placed so that the next Backspace deletes a
 * digit instead of the comma. With `deletesForward`, this applies to the Delete key instead.
 */
export function caretPosition(text: string, lettersBehind: number, deletesForward = false): number {
  let position = text.length;
  while (position > 0 && countLetters(text.slice(position)) < lettersBehind) position--;
  return !deletesForward && text[position - 1] === ',' ? position - 1 : position;
}
