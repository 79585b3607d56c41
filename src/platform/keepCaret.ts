import type {TextInputChangeEvent} from 'react-native';

/** Phones keep the caret by themselves. */
export const keepCaret = (_: TextInputChangeEvent) => {};
