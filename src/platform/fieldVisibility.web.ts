import type {ScrollViewInstance} from 'react-native';
import {visibleViewport} from './visibleViewport';

/** A browser does so with the whole page. */
export const keepFieldVisible = () => () => {};

/** The user has moved the page since they came to the field, and the keyboard got its height: they look for another one. */
let hasScrolledSinceFocus = false;
const resetScrolled = () => {
  hasScrolledSinceFocus = false;
};
document.addEventListener('touchmove', () => (hasScrolledSinceFocus = true), {capture: true, passive: true});
document.addEventListener('focusin', resetScrolled);
visibleViewport()?.addEventListener('resize', resetScrolled);

/** It leaves to the app what scrolls within the page. */
export function scrollToFocusedField(page: ScrollViewInstance) {
  const field = document.activeElement;
  const part = page.getScrollableNode() as unknown as HTMLElement;
  if (!hasScrolledSinceFocus && field?.matches('input, textarea') && part.contains(field))
    field.scrollIntoView({block: 'center'});
}
