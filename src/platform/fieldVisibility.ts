import type {ScrollViewInstance} from 'react-native';

// Android's scroll views keep the field in which the user types in sight by themselves.

/** Keeps that field above the keyboard, until the returned function is called. */
export const keepFieldVisible = () => () => {};

/** Brings it to the middle of a part that scrolls and has got shorter. */
export const scrollToFocusedField = (_page: ScrollViewInstance) => {};
