import type {ScrollViewInstance} from 'react-native';

/** A browser does so with the whole page. */
export const keepFieldInSight = () => () => {};

/** It leaves to the app what scrolls within the page. */
export function showTypedField(page: ScrollViewInstance) {
  const field = document.activeElement;
  const part = page.getScrollableNode() as unknown as HTMLElement;
  if (field?.matches('input, textarea') && part.contains(field)) field.scrollIntoView({block: 'center'});
}
