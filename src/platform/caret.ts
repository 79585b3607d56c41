import {type FocusEvent, Platform, TextInput, type TextInputChangeEvent, type TextInputInstance} from 'react-native';
import {caretPosition, countLetters} from './caretPosition';

const focusedBox = () => TextInput.State.currentlyFocusedInput() as TextInputInstance | undefined;

/**
 * Where the app changes a text while it is typed, phones put the caret by rules of their own, and the keyboards of
 * Android insert the word that they still compose once more. So a text stays in its box as it was typed until that is
 * left, unless its answer is another one.
 */
export const keepsTypedText = true;

/** What was typed last, and how many letters stood behind the caret. */
let last = {typed: '', after: 0};

/** Remembers where the caret stood. To be called with each change of a text box. */
export function handleCaretChange({nativeEvent: {text, selection}}: TextInputChangeEvent) {
  last = {typed: text, after: countLetters(text.slice(selection?.end ?? text.length))};
}

/**
 * Puts the caret back before the digits that it stood before, where the app has changed the text, such as an amount that
 * gets its commas: Android would move it on by the share by which the text is longer. To be called once the box shows that.
 */
export function restoreCaretPosition(shown: string) {
  if (shown === last.typed || last.after === 0) return;
  const place = caretPosition(shown, last.after);
  focusedBox()?.setSelection(place, place);
}

/** They have no key that goes to the next box and selects what is in it. */
export const selectOnFocus = (_event: FocusEvent, _takesAll: boolean) => {};

/** The properties of a box in which all is selected once it gets the focus. */
export const selectAllOnFocusProps = {selectTextOnFocus: true};

/**
 * Selects a sum once more when it has lost its commas: iPhones give up what is selected in a text that changes. To be
 * called once the box shows it, with its length.
 */
export function selectAllAgain(length: number) {
  if (Platform.OS !== 'ios') return;
  focusedBox()?.setSelection(0, length);
}
