import type {FocusEvent, TextInputChangeEvent} from 'react-native';
import {caretPosition, countLetters} from './caretPosition';
import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/**
 * Whether the app leaves a text as it is while the user is typing, unless it is an amount. On phones and tablets, this
 * is `true`, as in the phone apps. Both are recognised by the missing physical keyboard, as browsers on Android tablets
 * often identify themselves as desktop browsers.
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
    const position = caretPosition(box.value, after, inputType.endsWith('Forward'));
    box.setSelectionRange(position, position);
  });
}

/** Not needed in browsers, where `handleCaretChange` restores the position. */
export const restoreCaretPosition = (_shown: string) => {};

/**
 * Selects the content of a text box that gets the focus. Without `selectsAll`, only restores a selection that the
 * browser has made, for example after the Tab key. Such a selection is lost when the text box removes the separators of
 * a number, so call this function after the state update that removes them.
 */
export function selectOnFocus({target}: FocusEvent, selectsAll: boolean) {
  const box = target as unknown as HTMLInputElement;
  const isSelected = box.selectionStart === 0 && box.selectionEnd === box.value.length;
  if (isSelected) return queueMicrotask(() => box.select());
  if (!selectsAll) return;
  // After a press, the browser places the caret after the focus event, which would undo a selection made now. So the
  // text is selected a moment later, but before the first typed character. `keydown` alone isn't sufficient, as
  // dictation and form fillers don't send it. `beforeinput` alone is too late in Safari.
  const events = ['keydown', 'beforeinput'];
  const select = () => {
    clearTimeout(timer);
    for (const event of events) box.removeEventListener(event, select);
    if (document.activeElement === box) box.select();
  };
  const timer = setTimeout(select);
  for (const event of events) box.addEventListener(event, select);
}

/**
 * Empty, as React Native Web's `selectTextOnFocus` selects the content after a delay, including text that was typed in
 * the meantime.
 */
export const selectAllOnFocusProps = {};

export const selectAllAgain = (_length: number) => {};
