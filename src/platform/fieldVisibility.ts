import type {ScrollViewInstance} from 'react-native';

/**
 * Keeps the focused field above the keyboard until the returned function is called. Does nothing on Android, where
 * scroll views do this by themselves.
 */
export const keepFieldVisibleOnIos = () => () => {};

/**
 * Scrolls to the focused field in a scroll view that has become smaller. Does nothing on Android, where scroll views do
 * this by themselves.
 */
export const scrollToFocusedFieldInBrowsers = (_page: ScrollViewInstance) => {};
