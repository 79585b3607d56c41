/** Draws the app's animations as Lottie files, each named after its key in the theme's animation table. */
import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {lines} from './lib/glyph';
import {drawn, ellipse, fill, film, outline, type Part, rectangle, shapeGroup, stroke, type Track} from './lib/motion';
import {INK, RED} from './lib/paint';

/**
 * Relative to this script, so the working directory doesn't matter.
 */
const folder = join(__dirname, '../../src/resource/animations');
const AMBER = '#ffa115';
const GREEN = '#1fbf5c';
const party = [RED, AMBER, '#698ff2', '#2fc46a', '#ff9aa0'];

/** Returns an animation layer with lines that fly out from a point and vanish. */
const burst = (
  at: [number, number],
  start: number,
  reach: number,
  count: number,
  width: number,
  colours: string[],
) => ({
  moves: {position: at},
  parts: Array.from({length: count}, (_, i): Part => {
    const turn = (i / count) * 2 * Math.PI;
    // Odd lines have the full length and even ones 74% of it, so a reach of 112 gives 112 and
    // 82.88. An even `count` keeps them alternating all the way round. The far end of each line
    // runs ahead and the near end catches up by frame `start + 40`, which makes the line fly
    // outwards.
    const far = reach * (i % 2 ? 1 : 0.74);
    return shapeGroup([
      ...outline(`M0 0L${far * Math.cos(turn)} ${far * Math.sin(turn)}`),
      drawn(
        [
          [start + 5, 12],
          [start + 40, 100],
        ],
        [
          [start, 12],
          [start + 26, 100],
        ],
      ),
      stroke(colours[i % colours.length], [
        [start, 0],
        [start + 1, width],
        [start + 24, width],
        [start + 44, 0],
      ]),
    ]);
  }),
});

/**
 * The scale overshoots to 112% before it settles at 100%, which gives a small bounce.
 */
const grown = (start: number): Track => [
  [start, [0, 0]],
  [start + 16, [112, 112]],
  [start + 26, [100, 100]],
];

/**
 * Earlier layers lie on top, so the white tick has to come before the green disc. The disc is
 * largest at frame 18 and the tick starts at frame 20. The third layer is a faint halo that widens
 * and fades out by frame 50, and the burst is over at frame 68, well before the end at 100.
 */
const check = film(250, 250, 100, [
  {
    moves: {position: [125, 125]},
    parts: [
      shapeGroup([
        ...outline('M-34 2-10 27 36-24'),
        drawn(0, [
          [20, 0],
          [42, 100],
        ]),
        stroke('#ffffff', 13),
      ]),
    ],
  },
  {moves: {position: [125, 125], scale: grown(2)}, parts: [shapeGroup([ellipse(132), fill(GREEN)])]},
  {
    moves: {
      position: [125, 125],
      scale: [
        [10, [60, 60]],
        [50, [100, 100]],
      ],
      opacity: [
        [9, 0],
        [11, 40],
        [50, 0],
      ],
    },
    parts: [shapeGroup([ellipse(210), fill(GREEN)])],
  },
  burst([125, 125], 24, 112, 12, 7, party),
]);

const load = film(
  100,
  100,
  72,
  [RED, AMBER, '#ff9aa0'].map((colour, i) => {
    // Each dot jumps nine frames after the one before it. The last starts at 18 and lands at 52,
    // and all rest until 72 in the position of frame 0, so the loop has no visible seam. For the
    // first dot, the first two keyframes coincide at the same position.
    const start = i * 9;
    return {
      moves: {
        position: [
          [0, [26 + i * 24, 56]],
          [start, [26 + i * 24, 56]],
          [start + 16, [26 + i * 24, 36]],
          [start + 34, [26 + i * 24, 56]],
          [72, [26 + i * 24, 56]],
        ] as Track,
      },
      parts: [shapeGroup([ellipse(15), fill(colour)])],
    };
  }),
);

/**
 * The code is eight cells wide, which is 136. Placed at 57, it ends at 193 and is centred in the
 * 250 wide picture.
 */
const CELL = 17;
/**
 * Covers three by three cells, from the given column and row. The rows of `cells` have dots in the
 * three corners where these squares go, so nothing overlaps.
 */
const finder = (column: number, row: number): Part[] => [
  shapeGroup([rectangle(column * CELL + 3, row * CELL + 3, 3 * CELL - 6, 3 * CELL - 6, 8), stroke(INK, 7)]),
  shapeGroup([rectangle((column + 1) * CELL + 1, (row + 1) * CELL + 1, CELL - 2, CELL - 2, 4), fill(RED)]),
];
/** The small squares of the QR code. `finder` draws the large ones. */
const cells = ['...##...', '...#....', '....#...', '#.##.#.#', '.#.#.##.', '....#.##', '...#.#.#', '...##.#.'].flatMap(
  (line, row) => [...line].flatMap((sign, column) => (sign === '#' ? [{column, row}] : [])),
);
const loadingQr = film(250, 250, 120, [
  {
    moves: {
      position: [
        [0, [125, 52]],
        [60, [125, 198]],
        [120, [125, 52]],
      ],
    },
    parts: [
      shapeGroup([rectangle(-86, -2.5, 172, 5, 2.5), fill(RED)]),
      shapeGroup([rectangle(-86, -12, 172, 24, 8), fill('#ffc9cd')], {opacity: 40}),
    ],
  },
  {
    moves: {position: [57, 57]},
    parts: [
      ...finder(0, 0),
      ...finder(5, 0),
      ...finder(0, 5),
      ...cells.map(({column, row}) => {
        // Follows the scan line, which moves down 146 in 60 frames and so needs about seven frames
        // per row of 17. Row 0 starts to grow at frame 6 and row 7 at frame 55. All squares shrink
        // back by frame 120 to the size of frame 0, so that the loop joins up.
        const lit = 6 + row * 7;
        // The square is drawn around its own origin and then moved to the middle of its cell, so
        // it grows from its centre and not from a corner.
        return shapeGroup([rectangle(-7, -7, 14, 14, 4), fill((column + row) % 3 === 0 ? AMBER : INK)], {
          position: [column * CELL + CELL / 2, row * CELL + CELL / 2],
          scale: [
            [0, [55, 55]],
            [lit, [55, 55]],
            [lit + 12, [100, 100]],
            [96, [100, 100]],
            [120, [55, 55]],
          ],
        });
      }),
    ],
  },
  {
    moves: {position: [125, 125]},
    parts: [
      shapeGroup([
        ...outline(
          'M-94-58V-74A20 20 0 0 1-74-94H-58M58-94H74A20 20 0 0 1 94-74V-58M94 58V74A20 20 0 0 1 74 94H58M-58 94H-74A20 20 0 0 1-94 74V58',
        ),
        stroke('#ff9aa0', 6),
      ]),
    ],
  },
]);

/**
 * A burst starts every 14 frames. The seventh starts at 84 and has vanished at 128, before the
 * film ends at 140.
 */
const fireworks = film(
  400,
  400,
  140,
  (
    [
      [[120, 120], 110, [RED, '#ffffff', AMBER]],
      [[290, 100], 120, ['#ffd35c', '#ffffff', '#ff9aa0']],
      [[200, 225], 150, party],
      [[85, 300], 105, ['#8db4ff', '#ffffff', AMBER]],
      [[320, 290], 115, ['#7fe3a1', '#ffffff', RED]],
      [[190, 80], 115, ['#ffd35c', RED, '#ffffff']],
      [[215, 320], 120, party],
    ] as [[number, number], number, string[]][]
  ).map(([at, reach, colours], i) => burst(at, i * 14, reach, 14, 7, colours)),
);

/**
 * Waits, slides, holds and returns to the start by frame 110. The hand and the card share these
 * times, so they move together even though their distances differ.
 */
const swipe = (from: number, to: number): Track => [
  [0, [from, 0]],
  [22, [from, 0]],
  [62, [to, 0]],
  [88, [to, 0]],
  [110, [from, 0]],
];
/**
 * The lookbehind splits after each closing `z` and keeps it, so `hand` is the first closed outline
 * of the icon and the rest is dropped.
 */
const [hand] = lines('hand-pointing', 'fill').split(/(?<=z)/i);
/**
 * The hand comes first so that it lies over the card. Likewise, the card's lines of text come
 * before its white background.
 */
const swipeleft = film(160, 110, 120, [
  {
    moves: {position: swipe(0, -56)},
    parts: [
      shapeGroup([...outline(hand), stroke(INK, 12), fill('#ffe6e8')], {
        position: [84, 44],
        scale: [24, 24],
      }),
    ],
  },
  {
    moves: {position: swipe(0, -40)},
    parts: [
      shapeGroup([rectangle(62, 22, 34, 6, 3), fill('#ffb3b8')]),
      shapeGroup([rectangle(62, 36, 52, 6, 3), fill('#ffd9dc')]),
      shapeGroup([rectangle(62, 50, 44, 6, 3), fill('#ffd9dc')]),
      shapeGroup([rectangle(48, 10, 84, 58, 10), stroke(RED, 3.5), fill('#ffffff')]),
    ],
  },
]);

mkdirSync(folder, {recursive: true});
// The names of the constants become the file names, so renaming one renames its file. The replacer
// visits nested values too and rounds numbers to three decimals, for example 71.77618 to 71.776,
// which keeps the files small.
for (const [name, animation] of Object.entries({check, load, loadingQr, fireworks, swipeleft}))
  writeFileSync(
    join(folder, `${name}.json`),
    JSON.stringify(animation, (_, value) => (typeof value === 'number' ? Math.round(value * 1000) / 1000 : value)),
  );
