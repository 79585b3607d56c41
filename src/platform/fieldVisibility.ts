import type {ScrollViewInstance} from 'react-native';

// Android's scroll views keep the focused field visible by themselves, so these functions do nothing.

/** Keeps the focused field above the keyboard until the returned function is called. */
export const keepFieldVisible = () => () => {};

/** Scrolls the focused field to the middle of a scroll view that has become smaller. */
export const scrollToFocusedField = (_page: ScrollViewInstance) => {};
