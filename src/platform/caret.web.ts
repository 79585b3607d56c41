import type {FocusEvent, TextInputChangeEvent} from 'react-native';
import {caretPosition, countLetters} from './caretPosition';
import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/**
 * Whether text boxes leave typed text unchanged until they lose the focus. Amounts are formatted anyway. `true` on
 * phones and tablets, as in the phone apps. They are recognised by the missing physical keyboard, as browsers on
 * Android tablets often identify themselves as desktop browsers.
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
 * Selects the content of a text box that gets the focus. Without `selectsAll`, only does so if the browser has already
 * selected it, for example after the Tab key: that selection is lost when the text box removes the commas of a number.
 * Call this after the state update that removes them.
 */
export function selectOnFocus({target}: FocusEvent, selectsAll: boolean) {
  const box = target as unknown as HTMLInputElement;
  const isSelected = box.selectionStart === 0 && box.selectionEnd === box.value.length;
  if (isSelected) return queueMicrotask(() => box.select());
  if (!selectsAll) return;
  // Selects the text a moment later, as the browser only places the caret after the focus event, which would undo a
  // selection made now. If the user types in the meantime, selects the text before the first character is inserted.
  // `keydown` alone isn't sufficient for this, as dictation and form fillers don't send it. `beforeinput` alone is too
  // late in Safari.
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
 * Empty, as `selectOnFocus` selects the content in browsers. React Native Web's `selectTextOnFocus` does so after a
 * delay, so it would also select text that was typed in the meantime.
 */
export const selectAllOnFocusProps = {};

export const selectAllAgain = (_length: number) => {};
