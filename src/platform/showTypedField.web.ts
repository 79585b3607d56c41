import type {ScrollView} from 'react-native';

/** The browser knows the field, and where it stands. */
export function showTypedField(page: ScrollView) {
  const field = document.activeElement;
  const part = page.getScrollableNode() as HTMLElement;
  if (field?.matches('input, textarea') && part.contains(field)) field.scrollIntoView({block: 'center'});
}
