import type {FocusEvent, TextInputChangeEvent} from 'react-native';

const LETTER = /[\p{L}\p{M}\p{N}]/u;
const lettersIn = (text: string) => Array.from(text).filter((character) => LETTER.test(character)).length;

/**
 * An amount gets its commas while it is typed, and the browser then puts the caret at its end. This puts it back before
 * the letters that it stood before. To be called with each change of a text box.
 */
export function keepCaret({target}: TextInputChangeEvent) {
  const box = target as unknown as HTMLInputElement;
  const typed = box.value;
  const after = lettersIn(typed.slice(box.selectionEnd ?? typed.length));
  queueMicrotask(() => {
    if (box.value === typed || after === 0) return;
    let place = box.value.length;
    while (place > 0 && lettersIn(box.value.slice(place)) < after) place--;
    box.setSelectionRange(place, place);
  });
}

/**
 * The Tab key selects all that it finds in a box, to be typed over. A number that then shows without its separators loses
 * the selection; this brings it back. To be called once the change of the text has been asked for.
 */
export function keepSelection({target}: FocusEvent) {
  const box = target as unknown as HTMLInputElement;
  const isSelected = box.selectionStart === 0 && box.selectionEnd === box.value.length;
  if (isSelected) queueMicrotask(() => box.select());
}
