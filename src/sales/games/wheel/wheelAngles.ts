/** Minimum number of segments. Fewer wouldn't look like a prize wheel. */
const MIN_SEGMENTS = 6;
/** Number of full rotations before the wheel stops. */
export const ROUNDS = 6;
/** Minimum distance of the stopped pointer from the edges of a segment, as a fraction of the segment's width. */
const EDGE_MARGIN = 0.2;

/** Returns the prize-list entry of each segment, clockwise from the top. Repeats a short list to fill the wheel. */
export const fillSegments = <T>(entries: readonly T[]): T[] =>
  Array<readonly T[]>(Math.max(1, Math.ceil(MIN_SEGMENTS / entries.length)))
    .fill(entries)
    .flat();

/**
 * Returns the rotation, in degrees, at which the wheel stops with a segment under the pointer. `start` is the wheel's
 * current rotation.
 */
export function stopAngle(segment: number, count: number, start: number, rounds = ROUNDS, random = Math.random) {
  const width = 360 / count;
  const offset = EDGE_MARGIN + (1 - 2 * EDGE_MARGIN) * random() - 0.5;
  const minRotation = start + rounds * 360;
  const missing = (offset - segment) * width - minRotation;
  return minRotation + (((missing % 360) + 360) % 360);
}

/** Returns the angle, in degrees, by which a peg between two segments pushes the pointer aside. */
export function pointerAngle(rotation: number, count: number) {
  'worklet';
  const MAX_ANGLE = 26;
  const PUSH_DISTANCE = 0.16;
  const FALL_DISTANCE = 0.1;
  const width = 360 / count;
  // Distance that the wheel has turned since a peg touched the pointer, as a fraction of the distance between two pegs.
  const distance = (((rotation / width + 0.62) % 1) + 1) % 1;
  if (distance < PUSH_DISTANCE) return (-MAX_ANGLE * distance) / PUSH_DISTANCE;
  return -MAX_ANGLE * Math.max(0, 1 - (distance - PUSH_DISTANCE) / FALL_DISTANCE);
}
