import {Keyboard, type KeyboardEvent, type ScrollViewInstance, TextInput} from 'react-native';
import {findScrollView} from './intoView';

/** For the edge of the field's box. */
const ROOM = 16;

/** A page gets shorter when the keyboard comes, and a field may then lie below its end. */
function showField({endCoordinates}: KeyboardEvent) {
  const field = TextInput.State.currentlyFocusedInput();
  const page = findScrollView(field);
  if (!field || !page) return;
  const end = Math.min(page.getBoundingClientRect().bottom, endCoordinates.screenY || Number.POSITIVE_INFINITY);
  const hidden = field.getBoundingClientRect().bottom + ROOM - end;
  if (hidden > 0) page.scrollTo({y: page.scrollTop + hidden});
}

export const keepFieldVisible = () => {
  const listener = Keyboard.addListener('keyboardDidShow', showField);
  return () => listener.remove();
};

/** The above does it for every part that scrolls. */
export const scrollToFocusedField = (_page: ScrollViewInstance) => {};
