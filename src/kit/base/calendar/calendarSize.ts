import {height, normalize, width} from '@/core/scaling';

/** Where the window is wider than a phone's, a calendar as wide as the design would be too high for it. */
const SHARE = Math.min(1, height / width / 1.6);

/** A design size of the calendars, fitted to the window's width and height. */
export const calendarSize = (n: number) => normalize(n * SHARE);
