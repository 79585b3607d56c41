import {type RefObject, useLayoutEffect} from 'react';
import type {ViewInstance} from 'react-native';

const isFirefox = CSS.supports('-moz-appearance', 'none');

/** Scrolls all content of a hidden area back to its start. Displays it meanwhile, as hidden content can't scroll. */
function resetHiddenScrollPositions(area: HTMLElement) {
  const hidden: CSSStyleDeclaration[] = [];
  for (let element: HTMLElement | null = area; element; element = element.parentElement)
    if (element.style.display === 'none') hidden.push(element.style);
  if (!hidden.length) return;

  for (const style of hidden) style.display = 'flex';
  for (const element of area.querySelectorAll('*')) element.scroll(0, 0);
  for (const style of hidden) style.display = 'none';
}

/**
 * Discards the scroll positions in a screen or dialog that is closed while it is hidden. Firefox stores the positions
 * of hidden elements by their place in the page, so the next screen or dialog in that place would open scrolled down.
 */
export function useScrollCleanup(area: RefObject<ViewInstance | null>) {
  // The cleanup of a layout effect runs before the elements are removed, and before the browser paints.
  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLElement;
    return isFirefox ? () => resetHiddenScrollPositions(element) : undefined;
  }, [area]);
}
