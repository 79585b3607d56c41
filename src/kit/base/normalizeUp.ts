import {normalize} from '@/core/scaling';

/** Scales a length up with the window's width, like the text, but never down on small phones. */
export const normalizeUp = (points: number) => Math.max(points, normalize(points));
