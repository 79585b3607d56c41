import {normalize} from '@/core/scaling';

/** Colour of the selected day, of today, and of the dots that mark days with events. */
export const ACCENT_COLOR = '#E071C0';
/** Colour of the dates in the list below the calendar, except for today's date. */
export const FAINT_COLOR = '#A7B4C0';
export const WEEK_HEIGHT = normalize(46);

export const WEEK_DAYS = ['อา.', 'จ.', 'อ.', 'พ.', 'พฤ.', 'ศ.', 'ส.'];
