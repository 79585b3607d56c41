import {height, normalize, width} from '@/core/scaling';

/**
 * Reduces the calendars in windows with a wider aspect ratio than a phone's, where they would otherwise be too high.
 */
const SHARE = Math.min(1, height / width / 1.6);

/** Scales a size from the design of the calendars to the window's width and height. */
export const calendarSize = (n: number) => normalize(n * SHARE);
