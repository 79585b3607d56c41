// Functions that detect browsers with limited features. Only browsers load this file.

/**
 * Whether the device is an iPhone or iPad. iPads may identify themselves as Macs, so this also checks for a touch
 * screen.
 */
export const isIphoneOrIpad = () =>
  /iPhone|iPad|iPod/.test(navigator.userAgent) ||
  (navigator.userAgent.includes('Macintosh') && navigator.maxTouchPoints > 1);

/**
 * Whether the page is open in the in-app browser of a chat or social media app, which has no tabs and can't save files.
 * A broader pattern would also match search apps, lesser-known browsers and pages that were added to the home screen.
 */
export const isChatBrowser = () => / Line\/|\[FB|Instagram/.test(navigator.userAgent);
