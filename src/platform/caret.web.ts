import type {FocusEvent, TextInputChangeEvent} from 'react-native';
import {caretPosition, countLetters} from './caretPosition';
import {hasPhysicalKeyboard} from './hasPhysicalKeyboard';

/**
 * Whether text boxes leave typed text unchanged until they lose the focus, except for amounts. `true` on phones and
 * tablets, as in the phone apps. Checks for a physical keyboard, as browsers on Android tablets often identify
 * themselves as desktop browsers.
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
 * Selects the content of a text box that gets the focus. Without `selectsAll`, only restores the browser's own
 * selection, for example after the Tab key: it would be lost when the text box removes separators, such as the hyphens
 * of a phone number. Call this after the state update that removes them.
 */
export function selectOnFocusInBrowsers({target}: FocusEvent, selectsAll: boolean) {
  const box = target as unknown as HTMLInputElement;
  const isSelected = box.selectionStart === 0 && box.selectionEnd === box.value.length;
  if (isSelected) return queueMicrotask(() => box.select());
  if (!selectsAll) return;
  // Selects the text once the browser has placed the caret, which would undo an earlier selection. If the user types
  // before that, selects the text before the first character is inserted: on `keydown`, as `beforeinput` is too late in
  // Safari, or on `beforeinput`, as dictation and form fillers don't send `keydown`.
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
 * Empty, as `selectOnFocusInBrowsers` selects the content in browsers. React Native Web's `selectTextOnFocus` does so
 * after a delay, so it would also select text that was typed in the meantime.
 */
export const selectAllOnFocusProps = {};

export const selectAllAgainOnIos = (_length: number) => {};
