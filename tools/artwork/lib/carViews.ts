// Draws a small car from any side, for the icons that show from where to photograph a car.

type Point = readonly [forward: number, left: number, up: number];

interface Face {
  corners: Point[];
  fill: string;
  /** Whether the face is drawn without an outline, like windows and lamps. */
  inlaid?: boolean;
}

const LINE = '#f41f2c';
const PAINT = {top: '#ffe6e8', ends: '#ffbfc4', sides: '#ffd3d6'};
const GLASS = '#ffffff';
const LAMP = '#ffb020';
const STOP = '#f41f2c';

const mirrored = (corners: Point[]) => corners.map(([x, y, z]): Point => [x, -y, z]).reverse();
/**
 * Returns the corners of a part of a four-sided face. `u` runs from corner `a` to `b`, and `v` from `a` to `d`, both
 * from 0 to 1.
 */
const patch = ([a, b, c, d]: Point[], u0: number, u1: number, v0: number, v1: number): Point[] => {
  const mix = (p: Point, q: Point, t: number) => p.map((value, i) => value + (q[i] - value) * t) as unknown as Point;
  const on = (u: number, v: number) => mix(mix(a, b, u), mix(d, c, u), v);
  return [on(u0, v0), on(u1, v0), on(u1, v1), on(u0, v1)];
};

const WIDE = 0.86;
const ROOF = 0.64;
// The corners of each face are listed anticlockwise, as seen from outside the car. `carFrom` needs this order to leave
// out the faces on the far side.
const side: Point[] = [
  [1.78, WIDE, 0.34],
  [-1.78, WIDE, 0.34],
  [-1.84, WIDE, 0.98],
  [0.92, WIDE, 1.0],
  [1.8, WIDE, 0.84],
];
const front: Point[] = [
  [1.78, -WIDE, 0.34],
  [1.78, WIDE, 0.34],
  [1.8, WIDE, 0.84],
  [1.8, -WIDE, 0.84],
];
const back: Point[] = [
  [-1.78, WIDE, 0.34],
  [-1.78, -WIDE, 0.34],
  [-1.84, -WIDE, 0.98],
  [-1.84, WIDE, 0.98],
];
const bonnet: Point[] = [
  [1.8, -WIDE, 0.84],
  [1.8, WIDE, 0.84],
  [0.92, WIDE, 1.0],
  [0.92, -WIDE, 1.0],
];
const windscreen: Point[] = [
  [0.98, -0.8, 1.0],
  [0.98, 0.8, 1.0],
  [0.3, ROOF, 1.58],
  [0.3, -ROOF, 1.58],
];
const rearScreen: Point[] = [
  [-1.8, 0.8, 0.98],
  [-1.8, -0.8, 0.98],
  [-1.4, -ROOF, 1.58],
  [-1.4, ROOF, 1.58],
];
const cabinSide: Point[] = [
  [0.98, 0.8, 1.0],
  [-1.8, 0.8, 0.98],
  [-1.4, ROOF, 1.58],
  [0.3, ROOF, 1.58],
];
const roof: Point[] = [
  [0.3, -ROOF, 1.58],
  [0.3, ROOF, 1.58],
  [-1.4, ROOF, 1.58],
  [-1.4, -ROOF, 1.58],
];

const lower: Face[] = [
  {corners: side, fill: PAINT.sides},
  {corners: mirrored(side), fill: PAINT.sides},
  {corners: front, fill: PAINT.ends},
  {corners: patch(front, 0.05, 0.25, 0.55, 0.86), fill: LAMP, inlaid: true},
  {corners: patch(front, 0.75, 0.95, 0.55, 0.86), fill: LAMP, inlaid: true},
  {corners: patch(front, 0.36, 0.64, 0.2, 0.46), fill: GLASS, inlaid: true},
  {corners: back, fill: PAINT.ends},
  {corners: patch(back, 0.04, 0.2, 0.5, 0.86), fill: STOP, inlaid: true},
  {corners: patch(back, 0.8, 0.96, 0.5, 0.86), fill: STOP, inlaid: true},
  {corners: patch(back, 0.36, 0.64, 0.34, 0.62), fill: GLASS, inlaid: true},
  {corners: bonnet, fill: PAINT.top},
];
const windows = [patch(cabinSide, 0.12, 0.5, 0.12, 0.84), patch(cabinSide, 0.57, 0.9, 0.12, 0.84)];
const upper: Face[] = [
  {corners: cabinSide, fill: PAINT.sides},
  {corners: mirrored(cabinSide), fill: PAINT.sides},
  ...windows.map((corners) => ({corners, fill: GLASS, inlaid: true})),
  ...windows.map((corners) => ({corners: mirrored(corners), fill: GLASS, inlaid: true})),
  {corners: windscreen, fill: PAINT.ends},
  {corners: patch(windscreen, 0.08, 0.92, 0.1, 0.86), fill: GLASS, inlaid: true},
  {corners: rearScreen, fill: PAINT.ends},
  {corners: patch(rearScreen, 0.1, 0.9, 0.16, 0.86), fill: GLASS, inlaid: true},
  {corners: roof, fill: PAINT.top},
];

const wheel = (x: number, y: number, radius: number): Point[] =>
  Array.from({length: 28}, (_, i) => {
    const turn = (i / 28) * 2 * Math.PI;
    return [x + radius * Math.cos(turn), y, 0.36 + radius * Math.sin(turn)] as const;
  });

/**
 * Draws the car on a square of 256 units, seen from `round` degrees (0 is the front, 90 the left side) and from `above`
 * degrees above the ground.
 */
export function carFrom(round: number, above = 14) {
  const [turn, tilt] = [round, above].map((degrees) => (degrees * Math.PI) / 180);
  const length = Math.abs(Math.sin(turn)) * 3.64 + Math.abs(Math.cos(turn)) * 2 * WIDE;
  const scale = Math.min(216 / length, 112);
  const shown = ([x, y, z]: Point) => {
    const right = -x * Math.sin(turn) + y * Math.cos(turn);
    const near = x * Math.cos(turn) + y * Math.sin(turn);
    return [128 + right * scale, 128 - ((z - 0.78) * Math.cos(tilt) - near * Math.sin(tilt)) * scale] as const;
  };
  const outline = (corners: readonly (readonly number[])[]) =>
    `M${corners.map(([x, y]) => `${x.toFixed(1)} ${y.toFixed(1)}`).join('L')}Z`;
  const faces = (list: Face[]) =>
    list
      .filter(({corners}) => -doubleArea(corners.map(shown)) > 0.1 * doubleSurface(corners) * scale ** 2)
      .map((face) => ({...face, corners: face.corners.map(shown)}))
      .map(
        ({corners, fill, inlaid}) => `<path d="${outline(corners)}" fill="${fill}"${inlaid ? ' stroke="none"' : ''}/>`,
      )
      .join('');
  const sideways = Math.abs(Math.sin(turn)) > 0.05;
  const wheels = (left: number, near: boolean) =>
    [-1.14, 1.14]
      .map((x) => {
        const [outer, inner] = [WIDE, WIDE - 0.3].map((y) => wheel(x, y * left, 0.36).map(shown));
        const tyre = `<path d="${outline(hull([...outer, ...inner]))}" fill="${LINE}" stroke="none"/>`;
        return near
          ? `${tyre}<path d="${outline(wheel(x, WIDE * left, 0.17).map(shown))}" fill="${GLASS}" stroke="none"/>`
          : tyre;
      })
      .join('');
  const nearLeft = Math.sin(turn) >= 0 ? 1 : -1;
  return `<g stroke="${LINE}" stroke-width="11" stroke-linejoin="round">${wheels(-nearLeft, false)}${sideways ? '' : wheels(nearLeft, false)}${faces(lower)}${sideways ? wheels(nearLeft, true) : ''}${faces(upper)}</g>`;
}

/** Returns twice the area of a face in the drawing. It is negative if the face is turned towards the viewer. */
const doubleArea = (corners: (readonly [number, number])[]) =>
  corners.reduce((sum, [x, y], i) => {
    const [nextX, nextY] = corners[(i + 1) % corners.length];
    return sum + x * nextY - nextX * y;
  }, 0);

/** Returns twice the actual area of a face, regardless of the angle from which the car is drawn. */
const doubleSurface = (corners: Point[]) =>
  Math.hypot(
    ...[0, 1, 2].map((axis) => doubleArea(corners.map((p) => [p[(axis + 1) % 3], p[(axis + 2) % 3]] as const))),
  );

/** Returns the convex hull of the points. */
function hull(points: (readonly [number, number])[]) {
  const sorted = [...points].sort((a, b) => a[0] - b[0] || a[1] - b[1]);
  const half = (list: typeof sorted) => {
    const chain: typeof sorted = [];
    for (const p of list) {
      while (chain.length > 1) {
        const [a, b] = chain.slice(-2);
        if ((b[0] - a[0]) * (p[1] - a[1]) - (b[1] - a[1]) * (p[0] - a[0]) > 0) break;
        chain.pop();
      }
      chain.push(p);
    }
    return chain.slice(0, -1);
  };
  return [...half(sorted), ...half(sorted.reverse())];
}
