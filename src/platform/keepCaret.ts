import type {FocusEvent, TextInputChangeEvent} from 'react-native';

/** Phones keep the caret by themselves. */
export const keepCaret = (_: TextInputChangeEvent) => {};

/** They have no key that goes to the next box and selects what is in it. */
export const selectOnFocus = (_event: FocusEvent, _takesAll: boolean) => {};

/** The properties of a box in which all is selected once it gets the focus. */
export const takesAllOnFocus = {selectTextOnFocus: true};
