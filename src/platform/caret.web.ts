import type {FocusEvent, TextInputChangeEvent} from 'react-native';
import {caretPosition, countLetters} from './caretPosition';
import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/** In the browsers of phones and tablets, too. Those of Android tablets often give themselves out as a desktop's. */
export const keepsTypedText = !hasPhysicalKeyboard();

/**
 * An amount gets its commas while it is typed, and the browser then puts the caret at its end. This puts it back before
 * the letters that it stood before. To be called with each change of a text box.
 */
export function handleCaretChange({target, nativeEvent}: TextInputChangeEvent) {
  const box = target as unknown as HTMLInputElement;
  const {inputType = ''} = nativeEvent as unknown as InputEvent;
  const typed = box.value;
  const after = countLetters(typed.slice(box.selectionEnd ?? typed.length));
  queueMicrotask(() => {
    if (box.value === typed || after === 0) return;
    const place = caretPosition(box.value, after, inputType.endsWith('Forward'));
    box.setSelectionRange(place, place);
  });
}

/** Here it has been put back by then. */
export const restoreCaretPosition = (_shown: string) => {};

/**
 * What is selected in a box that gets the focus: all that the Tab key has found there, which is lost once a number shows
 * without its separators, and with `takesAll` always. To be called once the change of the text has been asked for.
 */
export function selectOnFocus({target}: FocusEvent, takesAll: boolean) {
  const box = target as unknown as HTMLInputElement;
  const isSelected = box.selectionStart === 0 && box.selectionEnd === box.value.length;
  if (isSelected) return queueMicrotask(() => box.select());
  if (!takesAll) return;
  // A press places the caret only now. Whoever types before that on a busy machine means the same, and so do dictation
  // and form fillers, which press no key. By `beforeinput` Safari has already settled where the text goes.
  const ways = ['keydown', 'beforeinput'];
  const select = () => {
    clearTimeout(timer);
    for (const way of ways) box.removeEventListener(way, select);
    if (document.activeElement === box) box.select();
  };
  const timer = setTimeout(select);
  for (const way of ways) box.addEventListener(way, select);
}

/** The platform's own way selects also what was typed meanwhile. */
export const selectAllOnFocusProps = {};

export const selectAllAgain = (_length: number) => {};
