import type {ScrollViewInstance} from 'react-native';
import {outermostVisualViewport} from './visibleViewport';

/** Not needed in browsers, which scroll the page to the focused field by themselves. */
export const keepFieldVisibleOnIos = () => () => {};

/**
 * Whether the user has scrolled since a field last got the focus or the keyboard last changed its height. If so,
 * `scrollToFocusedFieldInBrowsers` does nothing, as they may be looking for another field.
 */
let hasScrolledSinceFocus = false;
const resetScrolled = () => {
  hasScrolledSinceFocus = false;
};
document.addEventListener('touchmove', () => (hasScrolledSinceFocus = true), {capture: true, passive: true});
document.addEventListener('focusin', resetScrolled);
outermostVisualViewport()?.addEventListener('resize', resetScrolled);

/**
 * Scrolls to the focused field in a scroll view, unless the user has scrolled away from it. By themselves, browsers
 * only scroll the page.
 */
export function scrollToFocusedFieldInBrowsers(page: ScrollViewInstance) {
  const field = document.activeElement;
  const part = page.getScrollableNode() as unknown as HTMLElement;
  if (!hasScrolledSinceFocus && field?.matches('input, textarea') && part.contains(field))
    field.scrollIntoView({block: 'center'});
}
