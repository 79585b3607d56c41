import {useEffect, useState} from 'react';
import {isPageZoomed, watchViewport} from './visibleViewport';

/** No keyboard is as low as the bars that a browser shows and hides. */
const LOWEST = 120;

/** Where a phone's keyboard begins in the window; infinity while there is none. A browser may move the page above it. */
export function useKeyboardTop() {
  const [top, setTop] = useState(Number.POSITIVE_INFINITY);

  useEffect(() => {
    const seen = window.visualViewport;
    if (!seen) return;
    const measure = () => {
      // On iPhones `innerHeight` shrinks with what is seen.
      const {clientHeight} = document.documentElement;
      const isCovered = !isPageZoomed(seen) && clientHeight - seen.height > LOWEST;
      setTop(isCovered ? seen.offsetTop + seen.height : Number.POSITIVE_INFINITY);
    };
    return watchViewport(measure, seen);
  }, []);
  return top;
}
