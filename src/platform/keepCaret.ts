import {type FocusEvent, Platform, TextInput, type TextInputChangeEvent, type TextInputInstance} from 'react-native';

/**
 * Where the app changes a text while it is typed, phones put the caret by rules of their own, and the keyboards of
 * Android insert the word that they still compose once more. So a text stays in its box as it was typed until that is
 * left, unless its answer is another one.
 */
export const keepsTyped = true;

/** That leaves amounts, which are typed at their end. There the caret stays by itself. */
export const keepCaret = (_: TextInputChangeEvent) => {};

/** They have no key that goes to the next box and selects what is in it. */
export const selectOnFocus = (_event: FocusEvent, _takesAll: boolean) => {};

/** The properties of a box in which all is selected once it gets the focus. */
export const takesAllOnFocus = {selectTextOnFocus: true};

/**
 * Selects a sum once more when it has lost its commas: iPhones give up what is selected in a text that changes. To be
 * called once the box shows it, with its length.
 */
export function selectAgain(length: number) {
  if (Platform.OS !== 'ios') return;
  const box = TextInput.State.currentlyFocusedInput() as TextInputInstance | undefined;
  box?.setSelection(0, length);
}
