const LETTER = /[\p{L}\p{M}\p{N}]/u;

/** How many letters and digits stand in a text. */
export const countLetters = (text: string) => Array.from(text).filter((character) => LETTER.test(character)).length;

/**
 * Where the caret belongs in a text that the app has changed, with as many letters behind it as before. A comma stands
 * behind it, too: Backspace would delete only that, and it comes back at once. For the Delete key it's the other way round.
 */
export function caretPosition(text: string, lettersBehind: number, deletesForward = false): number {
  let place = text.length;
  while (place > 0 && countLetters(text.slice(place)) < lettersBehind) place--;
  return !deletesForward && text[place - 1] === ',' ? place - 1 : place;
}
