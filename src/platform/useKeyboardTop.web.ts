import {useEffect, useState} from 'react';
import {isPageZoomed, watchViewport} from './visibleViewport';

/** Minimum height of a keyboard. The browser's toolbars cover less of the page. */
const MIN_KEYBOARD_HEIGHT = 120;

/**
 * Returns the position of the on-screen keyboard's upper edge in the window, or infinity if the keyboard is closed or
 * the page is zoomed. Takes into account that the browser may have scrolled the page.
 */
export function useKeyboardTop() {
  const [top, setTop] = useState(Number.POSITIVE_INFINITY);

  useEffect(() => {
    const viewport = window.visualViewport;
    if (!viewport) return;
    const measure = () => {
      // Not `innerHeight`, which on iPhones shrinks together with the visible area.
      const {clientHeight} = document.documentElement;
      const isCovered = !isPageZoomed(viewport) && clientHeight - viewport.height > MIN_KEYBOARD_HEIGHT;
      setTop(isCovered ? viewport.offsetTop + viewport.height : Number.POSITIVE_INFINITY);
    };
    return watchViewport(measure, viewport);
  }, []);
  return top;
}
