import {useEffect, useState} from 'react';

/** No keyboard is as low as the bars that a browser shows and hides. */
const LOWEST = 120;

/** Where a phone's keyboard begins in the window; infinity while there is none. */
export function useKeyboardTop() {
  const [top, setTop] = useState(Number.POSITIVE_INFINITY);

  useEffect(() => {
    const seen = window.visualViewport;
    if (!seen) return;
    const measure = () => {
      const bottom = seen.offsetTop + seen.height;
      const isCovered = seen.scale === 1 && window.innerHeight - bottom > LOWEST;
      setTop(isCovered ? bottom : Number.POSITIVE_INFINITY);
    };
    seen.addEventListener('resize', measure);
    return () => seen.removeEventListener('resize', measure);
  }, []);
  return top;
}
