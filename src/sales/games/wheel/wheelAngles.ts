/** With fewer segments a wheel doesn't look like one. */
const MIN_SEGMENTS = 6;
/** How often the wheel turns round before it stops. */
export const ROUNDS = 6;
/** How far from the edges of a segment the pointer stays, in parts of its width. */
const EDGE_MARGIN = 0.2;

/** What the segments stand for, clockwise from the top. Few entries stand there several times. */
export const fillSegments = <T>(entries: readonly T[]): T[] =>
  Array<readonly T[]>(Math.max(1, Math.ceil(MIN_SEGMENTS / entries.length)))
    .fill(entries)
    .flat();

/** How far a wheel has turned, in degrees, when it comes from `start` and stops with a segment under the pointer. */
export function stopAngle(segment: number, count: number, start: number, rounds = ROUNDS, random = Math.random) {
  const width = 360 / count;
  const place = EDGE_MARGIN + (1 - 2 * EDGE_MARGIN) * random() - 0.5;
  const least = start + rounds * 360;
  const way = (place - segment) * width - least;
  return least + (((way % 360) + 360) % 360);
}

/** How far the pointer leans, in degrees, while a peg between two segments pushes it aside. */
export function pointerAngle(turned: number, count: number) {
  'worklet';
  const MOST = 26;
  const PUSHED = 0.16;
  const FALLING = 0.1;
  const width = 360 / count;
  // From the moment in which a peg touches the pointer, in parts of the way to the next one.
  const way = (((turned / width + 0.62) % 1) + 1) % 1;
  if (way < PUSHED) return (-MOST * way) / PUSHED;
  return -MOST * Math.max(0, 1 - (way - PUSHED) / FALLING);
}
