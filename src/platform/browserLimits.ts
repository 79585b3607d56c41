// Functions that detect browsers with limited features. Only browsers load this file.

/**
 * Whether the device is an iPhone or iPad. iPads may identify themselves as Macs, so this also checks for a touch
 * screen.
 */
export const isIphoneOrIpad = () =>
  /iPhone|iPad|iPod/.test(navigator.userAgent) ||
  (navigator.userAgent.includes('Macintosh') && navigator.maxTouchPoints > 1);

/**
 * Whether the page is open in the in-app browser of a chat or social media app. A broader pattern would also match
 * search apps and lesser-known browsers.
 */
const isChatBrowser = () => / Line\/|\[FB|Instagram/.test(navigator.userAgent);

/** Whether the page was opened from an iPhone's or iPad's home screen. Excludes Macs, which also set `standalone`. */
export const isIosHomeScreenApp = () => isIphoneOrIpad() && (navigator as {standalone?: boolean}).standalone === true;

/** Whether the browser can't open tabs or save files. */
export const isLimitedBrowser = () => isChatBrowser() || isIosHomeScreenApp();
