import {type HostInstance, Keyboard, type KeyboardEvent, type ScrollViewInstance, TextInput} from 'react-native';

/** For the edge of the field's box. */
const ROOM = 16;

type Part = NonNullable<HostInstance['parentElement']>;

const isPage = (part: Part): part is ScrollViewInstance => 'scrollTo' in part;

/** A page gets shorter when the keyboard comes, and a field may then lie below its end. */
function showField({endCoordinates}: KeyboardEvent) {
  const field = TextInput.State.currentlyFocusedInput();
  let page = field?.parentElement ?? null;
  while (page && !isPage(page)) page = page.parentElement;
  if (!field || !page) return;
  const end = Math.min(page.getBoundingClientRect().bottom, endCoordinates.screenY || Number.POSITIVE_INFINITY);
  const hidden = field.getBoundingClientRect().bottom + ROOM - end;
  if (hidden > 0) page.scrollTo({y: page.scrollTop + hidden});
}

export const keepFieldInSight = () => {
  const listener = Keyboard.addListener('keyboardDidShow', showField);
  return () => listener.remove();
};

/** The above does it for every part that scrolls. */
export const showTypedField = (_page: ScrollViewInstance) => {};
