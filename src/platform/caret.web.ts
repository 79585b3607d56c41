import type {FocusEvent, TextInputChangeEvent} from 'react-native';
import {caretPosition, countLetters} from './caretPosition';
import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/**
 * Whether typed text stays as it is until the user leaves the text box, as in the phone apps. This applies to browsers
 * on phones and tablets, which are recognised by their lack of a physical keyboard: browsers on Android tablets often
 * identify themselves as desktop browsers.
 */
export const keepsTypedText = !hasPhysicalKeyboard();

/**
 * Restores the position of the caret if the app changes the typed text, for example by adding commas to an amount.
 * Otherwise, browsers would move the caret to the end. Call this for every change of a text box.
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

/** Not needed in browsers, where `handleCaretChange` has already restored the position. */
export const restoreCaretPosition = (_shown: string) => {};

/**
 * Selects the content of a text box on focus. Without `takesAll`, only restores the selection that the browser makes
 * when the user presses Tab: it is lost when the text box removes the separators of a number. Call this function after
 * the state update that removes them.
 */
export function selectOnFocus({target}: FocusEvent, takesAll: boolean) {
  const box = target as unknown as HTMLInputElement;
  const isSelected = box.selectionStart === 0 && box.selectionEnd === box.value.length;
  if (isSelected) return queueMicrotask(() => box.select());
  if (!takesAll) return;
  // After a press, the browser places the caret only after this event, so the text is selected a moment later, or as
  // soon as the user types. Both events are needed: dictation and form fillers send no `keydown`, and on `beforeinput`,
  // Safari has already decided where to insert the text.
  const ways = ['keydown', 'beforeinput'];
  const select = () => {
    clearTimeout(timer);
    for (const way of ways) box.removeEventListener(way, select);
    if (document.activeElement === box) box.select();
  };
  const timer = setTimeout(select);
  for (const way of ways) box.addEventListener(way, select);
}

/**
 * Empty, as React Native Web's `selectTextOnFocus` selects after a delay, and would also select text that was typed in
 * the meantime.
 */
export const selectAllOnFocusProps = {};

export const selectAllAgain = (_length: number) => {};
