/**
 * Checks that the folders of `src/` only import from lower layers. A new folder with code has to be added to `layers`.
 */
import {readdirSync, readFileSync} from 'node:fs';
import {dirname, join, relative} from 'node:path';
import {root} from './run.mjs';

/**
 * The folders of `src/`, from the lowest layer to the highest. Folders of the same layer never import each other:
 * screens refer to each other by route name.
 */
const layers = [
  ['platform'],
  ['core'],
  ['constants'],
  ['kit'],
  ['components'],
  ['forms'],
  ['dialogs'],
  ['shell', 'quoting', 'payment', 'jobs', 'life', 'followup', 'sales'],
  ['screens.ts'],
  // `unused` is code that no screen uses, `catalogue` the forms that the server sends. The app imports neither.
  ['unused', 'catalogue'],
  ['gallery'],
];

/** Exceptions to the rules: how the path of the importing file starts, and that of the imported file. */
const allowed = [
  // The calculations in `core/lib` use the built-in tables.
  ['core/lib/', 'constants/'],
  // `platform` may import `core`, but not its session, requests and calculations.
  ['platform/', /^core\/(?!session\/|net\/|lib\/)/],
  // Re-exports the component.
  ['components/display/ImageComponent', 'kit/base/ImageComponent'],
];

const source = join(root, 'src');
const layerOf = (path) => layers.findIndex((folders) => folders.includes(path.split('/')[0]));

/**
 * Parts of `kit` that the rest of the app can't import. It uses the counterparts in `components` instead. `kit/index.ts`
 * exports most of them.
 */
const kitOnly = /^kit(\/index)?$|^kit\/(pieces|fields|sheet|base\/ImageComponent)\b/;

function isAllowed(from, to) {
  if (allowed.some(([start, target]) => from.startsWith(start) && to.match(target)?.index === 0)) return true;
  if (kitOnly.test(to) && !/^(kit|gallery|unused)\//.test(from)) return false;
  const lower = layerOf(to);
  const upper = layerOf(from);
  if (lower < 0 || upper < 0 || from.split('/')[0] === to.split('/')[0]) return true;
  return lower < upper;
}

const wrong = readdirSync(source, {recursive: true, encoding: 'utf8'})
  .filter((file) => /\.tsx?$/.test(file))
  .flatMap((file) =>
    [
      ...readFileSync(join(source, file), 'utf8').matchAll(
        /(?:from|import|import\(|require\()\s*'(@\/|\.\.?\/)([^']+)'/g,
      ),
    ]
      .map(([, start, path]) => (start === '@/' ? path : relative('.', join(dirname(file), start, path))))
      .filter((target) => !isAllowed(file, target))
      .map((target) => `src/${file} imports ${target}`),
  );

if (wrong.length) {
  console.error(`${wrong.join('\n')}\nThese imports aren't allowed. The rules are in tools/layers.mjs.`);
  process.exit(1);
}
