import {normalize} from '@/core/scaling';

/** Scales a length to the window's width, but never makes it smaller. */
export const normalizeUp = (points: number) => Math.max(points, normalize(points));
