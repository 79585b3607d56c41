import {type FocusEvent, Platform, TextInput, type TextInputChangeEvent, type TextInputInstance} from 'react-native';
import {caretPosition, countLetters} from './caretPosition';

const focusedBox = () => TextInput.State.currentlyFocusedInput() as TextInputInstance | undefined;

/**
 * Whether text boxes leave typed text unchanged until they lose the focus, except for amounts. On phones, reformatting
 * during typing could misplace the caret, and Android keyboards would insert the current word a second time.
 */
export const keepsTypedText = true;

/** The last typed text, and the number of letters and digits after the caret. */
let last = {typed: '', after: 0};

/** Stores the position of the caret. Call this for every change of a text box. */
export function handleCaretChange({nativeEvent: {text, selection}}: TextInputChangeEvent) {
  last = {typed: text, after: countLetters(text.slice(selection?.end ?? text.length))};
}

/**
 * Restores the position of the caret after the app has changed the typed text, for example by adding commas to an
 * amount. Android would shift the caret in proportion to the new length. Call this once the text box displays the new
 * text.
 */
export function restoreCaretPosition(shown: string) {
  if (shown === last.typed || last.after === 0) return;
  const position = caretPosition(shown, last.after);
  focusedBox()?.setSelection(position, position);
}

/** Only needed in browsers. Phones use `selectAllOnFocusProps` and `selectAllAgainOnIos` instead. */
export const selectOnFocusInBrowsers = (_event: FocusEvent, _selectsAll: boolean) => {};

/** Props for a text box whose content is selected when it gets the focus. */
export const selectAllOnFocusProps = {selectTextOnFocus: true};

/**
 * Selects an amount again, as iPhones drop the selection when the text box removes the commas. Call this once the text
 * box displays the new text, and pass the length of that text.
 */
export function selectAllAgainOnIos(length: number) {
  if (Platform.OS !== 'ios') return;
  focusedBox()?.setSelection(0, length);
}
