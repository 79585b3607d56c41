import {normalize} from '@/core/scaling';

/** Marks the chosen day, today and the days with events. */
export const ACCENT_COLOR = '#E071C0';
/** The days in the list. */
export const FAINT_COLOR = '#A7B4C0';
export const WEEK_HEIGHT = normalize(46);

export const WEEK_DAYS = ['อา.', 'จ.', 'อ.', 'พ.', 'พฤ.', 'ศ.', 'ส.'];
