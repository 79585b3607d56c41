// What the browsers of some phones can't do. Only `.web` modules import this.

/** Downloads lie there where no app looks for pictures. Tablets give themselves out as a Mac. */
export const isApplePhone = () =>
  /iPhone|iPad|iPod/.test(navigator.userAgent) ||
  (navigator.userAgent.includes('Macintosh') && navigator.maxTouchPoints > 1);

/**
 * Whether the page was opened from a chat, and within it: that browser has no tabs, and saves no files. A wider pattern
 * would take the search app, small browsers and pages on a home screen for one.
 */
export const isChatBrowser = () => / Line\/|\[FB|Instagram/.test(navigator.userAgent);
