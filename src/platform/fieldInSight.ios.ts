import {Keyboard, type KeyboardEvent, type ScrollViewInstance, TextInput} from 'react-native';

/** The library's types lack what its views have in common with a browser's elements. */
interface Box {
  parentElement: Box | null;
  scrollTop: number;
  getBoundingClientRect(): {bottom: number};
  /** Only what scrolls has it. */
  scrollTo?: ScrollViewInstance['scrollTo'];
}

/** For the edge of the field's box. */
const ROOM = 16;

/** A page gets shorter when the keyboard comes, and a field may then lie below its end. */
function showField({endCoordinates}: KeyboardEvent) {
  const field = TextInput.State.currentlyFocusedInput() as unknown as Box | undefined;
  let page = field?.parentElement;
  while (page && !page.scrollTo) page = page.parentElement;
  if (!field || !page) return;
  const end = Math.min(page.getBoundingClientRect().bottom, endCoordinates.screenY || Number.POSITIVE_INFINITY);
  const hidden = field.getBoundingClientRect().bottom + ROOM - end;
  if (hidden > 0) page.scrollTo?.({y: page.scrollTop + hidden});
}

export const keepFieldInSight = () => {
  const listener = Keyboard.addListener('keyboardDidShow', showField);
  return () => listener.remove();
};

/** The above does it for every part that scrolls. */
export const showTypedField = (_page: ScrollViewInstance) => {};
