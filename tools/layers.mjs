/** Which folder of src/ may import which. A new folder needs one word here. */
import {readdirSync, readFileSync} from 'node:fs';
import {dirname, join, relative} from 'node:path';
import {root} from './run.mjs';

/** From the lowest layer to the highest. Folders of one line never import each other: screens meet by route name. */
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
  // What no screen shows, and the forms that only the stand-in serves: the app never imports them.
  ['unused', 'catalogue'],
  ['gallery'],
];

/** Imports against the order, by the beginning of both paths. */
const allowed = [
  // The rules read the built-in tables.
  ['core/lib/', 'constants/'],
  ['core/forms/', 'constants/'],
  // The device's facilities know the app's looks, types and settings, but not its session, requests and rules.
  ['platform/', /^core\/(?!session\/|net\/|lib\/)/],
];

const source = join(root, 'src');
const place = (path) => layers.findIndex((folders) => folders.includes(path.split('/')[0]));

/** Screens draw `components`. What has the same name here is drawn by the kit's own forms alone. */
const kitOnly = /^kit\/(pieces|fields|sheet)\b/;

function isRight(from, to) {
  if (kitOnly.test(to) && !/^(kit|gallery|unused)\//.test(from)) return false;
  const [lower, upper] = [place(to), place(from)];
  if (lower < 0 || upper < 0 || from.split('/')[0] === to.split('/')[0]) return true;
  return lower < upper || allowed.some(([start, target]) => from.startsWith(start) && to.match(target)?.index === 0);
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
      .filter((target) => !isRight(file, target))
      .map((target) => `src/${file} imports ${target}`),
  );

if (wrong.length) {
  console.error(
    `${wrong.join('\n')}\nA lower folder never imports a higher one; the order stands in tools/layers.mjs.`,
  );
  process.exit(1);
}
