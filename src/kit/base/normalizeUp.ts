import {normalize} from '@/core/scaling';

/** A length in points that grows with the texts on a tablet, and shrinks on no phone. */
export const normalizeUp = (points: number) => Math.max(points, normalize(points));
