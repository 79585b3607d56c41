/** Functions that build Lottie animations from shapes and keyframes. */
import svgpath from 'svgpath';

type Value = number | number[];
type Keyframe = readonly [frame: number, value: Value];
/** Either a constant value, or the keyframes of a changing value. */
export type Track = Value | readonly Keyframe[];

const isMoving = (track: Track): track is readonly Keyframe[] => Array.isArray(track) && Array.isArray(track[0]);

const property = (track: Track) =>
  isMoving(track)
    ? {
        a: 1,
        k: track.map(([t, value], i) => ({
          t,
          s: [value].flat(),
          ...(i < track.length - 1 && {o: {x: 0.33, y: 0}, i: {x: 0.3, y: 1}}),
        })),
      }
    : {a: 0, k: track};

interface Moves {
  position?: Track;
  /** Width and height, in per cent. */
  scale?: Track;
  opacity?: Track;
}

const transform = ({position = [0, 0], scale = [100, 100], opacity = 100}: Moves) => ({
  p: property(position),
  a: property([0, 0]),
  s: property(scale),
  r: property(0),
  o: property(opacity),
});

const colour = (hex: string) => [1, 3, 5].map((i) => Number.parseInt(hex.slice(i, i + 2), 16) / 255).concat(1);

export type Part = Record<string, unknown>;

export const fill = (hex: string): Part => ({ty: 'fl', c: property(colour(hex)), o: property(100), r: 1});
export const stroke = (hex: string, width: Track): Part => ({
  ty: 'st',
  c: property(colour(hex)),
  o: property(100),
  w: property(width),
  lc: 2,
  lj: 2,
});
/** Shows only a section of the lines in a group. `start` and `end` are in per cent of their length. */
export const drawn = (start: Track, end: Track): Part => ({
  ty: 'tm',
  s: property(start),
  e: property(end),
  o: property(0),
  m: 1,
});

export const ellipse = (width: Track, x = 0, y = 0): Part => ({
  ty: 'el',
  p: property([x, y]),
  s: property(typeof width === 'number' ? [width, width] : width),
});
export const rectangle = (x: number, y: number, width: number, height: number, radius = 0): Part => ({
  ty: 'rc',
  p: property([x + width / 2, y + height / 2]),
  s: property([width, height]),
  r: property(radius),
});

/** Converts each subpath of an SVG path to a Lottie shape. */
export function outline(path: string): Part[] {
  const shapes: {v: number[][]; i: number[][]; o: number[][]; c: boolean}[] = [];
  svgpath(path)
    .abs()
    .unshort()
    .unarc()
    .iterate((segment, _, x, y) => {
      const [command, ...numbers] = segment as [string, ...number[]];
      const shape = shapes.at(-1)!;
      if (command === 'M') shapes.push({v: [numbers], i: [[0, 0]], o: [[0, 0]], c: false});
      else if (command === 'Z') shape.c = true;
      else {
        let end = numbers.slice(-2);
        if (command === 'H') end = [numbers[0], y];
        if (command === 'V') end = [x, numbers[0]];
        if (command === 'C') shape.o[shape.o.length - 1] = [numbers[0] - x, numbers[1] - y];
        shape.v.push(end);
        shape.i.push(command === 'C' ? [numbers[2] - end[0], numbers[3] - end[1]] : [0, 0]);
        shape.o.push([0, 0]);
      }
    });
  return shapes.map((k) => ({ty: 'sh', ks: {a: 0, k}}));
}

export const shapeGroup = (parts: Part[], moves: Moves = {}): Part => ({
  ty: 'gr',
  it: [...parts, {ty: 'tr', ...transform(moves)}],
});

/** Returns a Lottie animation. The first layer is on top. Times are in frames, 60 per second. */
export const film = (width: number, height: number, frames: number, layers: {parts: Part[]; moves?: Moves}[]) => ({
  v: '5.7.0',
  fr: 60,
  ip: 0,
  op: frames,
  w: width,
  h: height,
  ddd: 0,
  assets: [],
  layers: layers.map(({parts, moves = {}}, i) => ({
    ddd: 0,
    ind: i + 1,
    ty: 4,
    sr: 1,
    ks: transform(moves),
    ao: 0,
    shapes: parts,
    ip: 0,
    op: frames,
    st: 0,
    bm: 0,
  })),
});
