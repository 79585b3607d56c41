// What a browser shows of the page. Only `.web` modules import this.

/** The part that the user sees of the whole page. The frame of a phone's size lies in another one. */
export const seenPart = () => (window.top ?? window).visualViewport;

/** Hears when two fingers enlarge the page, when the keyboard comes over it, and when the browser moves it for either. */
export function watchSeen(look: () => void, seen = seenPart()) {
  const events = ['resize', 'scroll'];
  for (const event of events) seen?.addEventListener(event, look);
  return () => {
    for (const event of events) seen?.removeEventListener(event, look);
  };
}

/** Browsers may round the scale of a page that isn't enlarged. */
export const isEnlarged = (seen = seenPart()) => (seen?.scale ?? 1) > 1.01;
