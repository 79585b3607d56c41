import type {ScrollViewInstance} from 'react-native';
import {visibleViewport} from './visibleViewport';

/** Not needed in browsers, which scroll the page to the focused field by themselves. */
export const keepFieldVisible = () => () => {};

/**
 * Whether the user has scrolled since a field last got the focus or the keyboard last changed its height. If so, they
 * are looking for another field, and the page doesn't scroll back to the focused one.
 */
let hasScrolledSinceFocus = false;
const resetScrolled = () => {
  hasScrolledSinceFocus = false;
};
document.addEventListener('touchmove', () => (hasScrolledSinceFocus = true), {capture: true, passive: true});
document.addEventListener('focusin', resetScrolled);
visibleViewport()?.addEventListener('resize', resetScrolled);

/**
 * Scrolls to the focused field in a scroll view, unless the user has scrolled away from it. Browsers only do this by
 * themselves for the page as a whole.
 */
export function scrollToFocusedField(page: ScrollViewInstance) {
  const field = document.activeElement;
  const part = page.getScrollableNode() as unknown as HTMLElement;
  if (!hasScrolledSinceFocus && field?.matches('input, textarea') && part.contains(field))
    field.scrollIntoView({block: 'center'});
}
