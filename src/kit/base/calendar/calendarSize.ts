import {height, normalize, width} from '@/core/scaling';

/** Factor that makes the calendars smaller in wide windows, where they would otherwise be too high. */
const SHARE = Math.min(1, height / width / 1.6);

/** Scales a length in a calendar to the size of the window. */
export const calendarSize = (n: number) => normalize(n * SHARE);
