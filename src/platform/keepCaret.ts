import type {FocusEvent, TextInputChangeEvent} from 'react-native';

/** Phones keep the caret by themselves. */
export const keepCaret = (_: TextInputChangeEvent) => {};

/** They have no key that goes to the next box and selects what is in it. */
export const keepSelection = (_: FocusEvent) => {};
