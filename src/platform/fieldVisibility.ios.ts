import {Keyboard, type KeyboardEvent, type ScrollViewInstance, TextInput} from 'react-native';
import {findScrollView} from './intoView';
import {getKeyboardTop} from './useKeyboardTop';

/** Minimum space between a text box and the keyboard, so that the border around the text box is visible, too. */
const ROOM = 16;

/** Scrolls to the focused field if the keyboard has hidden it. */
function showField(event: KeyboardEvent) {
  const field = TextInput.State.currentlyFocusedInput();
  const page = findScrollView(field);
  if (!field || !page) return;
  const end = Math.min(page.getBoundingClientRect().bottom, getKeyboardTop(event));
  const hidden = field.getBoundingClientRect().bottom + ROOM - end;
  if (hidden > 0) page.scrollTo({y: page.scrollTop + hidden});
}

export const keepFieldVisibleOnIos = () => {
  const listener = Keyboard.addListener('keyboardDidShow', showField);
  return () => listener.remove();
};

/** Not needed on iOS, where `keepFieldVisibleOnIos` handles all scroll views. */
export const scrollToFocusedFieldInBrowsers = (_page: ScrollViewInstance) => {};
