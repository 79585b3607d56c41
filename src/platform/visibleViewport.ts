// The visible part of the page in a browser. Only `.web` modules import this file.

/** Returns the visible part of the outermost page, as the app may run in a phone-sized frame. */
export const outermostVisualViewport = () => (window.top ?? window).visualViewport;

/**
 * Calls `onChange` when the visible part of the page changes its size or position, for example because the user zooms
 * in or the keyboard opens. Returns a function that removes the listeners.
 */
export function watchViewport(onChange: () => void, viewport = outermostVisualViewport()) {
  const events = ['resize', 'scroll'];
  for (const event of events) viewport?.addEventListener(event, onChange);
  return () => {
    for (const event of events) viewport?.removeEventListener(event, onChange);
  };
}

/** Whether the page is pinch-zoomed. For an unzoomed page, browsers may report a scale slightly different from 1. */
export const isPageZoomed = (seen = outermostVisualViewport()) => (seen?.scale ?? 1) > 1.01;
