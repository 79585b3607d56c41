// What a browser shows of the page. Only `.web` modules import this.

/** The part that the user sees of the whole page. The frame of a phone's size lies in another one. */
export const visibleViewport = () => (window.top ?? window).visualViewport;

/** Hears when two fingers enlarge the page, when the keyboard comes over it, and when the browser moves it for either. */
export function watchViewport(look: () => void, seen = visibleViewport()) {
  const events = ['resize', 'scroll'];
  for (const event of events) seen?.addEventListener(event, look);
  return () => {
    for (const event of events) seen?.removeEventListener(event, look);
  };
}

/** Browsers may round the scale of a page that isn't enlarged. */
export const isPageZoomed = (seen = visibleViewport()) => (seen?.scale ?? 1) > 1.01;
