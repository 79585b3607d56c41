import {height, normalize, width} from '@/core/scaling';

/**
 * Factor that shrinks the calendars if the window is less than 1.6 times as high as it is wide. They would otherwise be
 * too high.
 */
const SHARE = Math.min(1, height / width / 1.6);

/** Scales a size from the design of the calendars to the window's width and height. */
export const calendarSize = (n: number) => normalize(n * SHARE);
