import {type HostInstance, type ScrollView, TextInput} from 'react-native';

/** Brings the field in which the user types to the middle of a part that scrolls, of the given height. */
export function showTypedField(page: ScrollView, height: number) {
  // The package's types leave it out.
  const content = (page as unknown as {getInnerViewRef(): HostInstance | null}).getInnerViewRef();
  if (!content) return;
  TextInput.State.currentlyFocusedInput()?.measureLayout(
    content,
    (_left, top, _width, own) => page.scrollTo({y: Math.max(0, top + (own - height) / 2)}),
    // It stands elsewhere.
    () => {},
  );
}
