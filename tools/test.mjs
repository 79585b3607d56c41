/**
 * Runs all checks: `npm test`. With `npm test -- PATH…`, runs only the test files whose path contains
 * one of the arguments.
 */
import {existsSync, mkdirSync, readdirSync, readFileSync, rmSync} from 'node:fs';
import {availableParallelism, freemem} from 'node:os';
import {join, relative, resolve} from 'node:path';
import {installPackages} from './install.mjs';
import {checkNative} from './native.mjs';
import {root, run} from './run.mjs';
import {browserTests, mockServerTests, unitTests} from './runTests.mjs';
import {mockServerSettings} from './settings.mjs';

/**
 * Converts an argument to a path relative to the project. The argument may be relative to the user's current folder, or
 * only a part of a path.
 */
function pathOf(name) {
  const inCurrentFolder = resolve(process.env.INIT_CWD ?? '.', name);
  return relative(root, existsSync(inCurrentFolder) ? inCurrentFolder : resolve(root, name));
}
const names = process.argv.slice(2).map(pathOf);
const isWhole = !names.length;
const testsIn = (folder) =>
  readdirSync(join(root, folder), {recursive: true})
    .filter((name) => /\.test\.tsx?$/.test(name))
    .map((name) => join(folder, name))
    .filter((file) => isWhole || names.some((name) => file.includes(name)));
const files = {unit: [...testsIn('src'), ...testsIn('tools')], mockServer: testsIn('server'), browser: testsIn('e2e')};
const unknown = names.filter((name) => !Object.values(files).some((some) => some.some((file) => file.includes(name))));
if (unknown.length) {
  console.log(`No test file has a path that contains: ${unknown.join(', ')}`);
  process.exit(1);
}

await installPackages();
const results = join(root, '.cache');
mkdirSync(results, {recursive: true});
const failed = [];
/** Totals of all tests. A check without tests, such as lint, counts as one failed test if it fails. */
const counts = {passed: 0, failed: 0, skipped: 0};
const formatCounts = (found) => Object.entries(found).map(([kind, count]) => `${count} ${kind}`);

async function step(name, work) {
  const start = Date.now();
  const {message, ...found} = (await work().catch(({message}) => ({failed: 1, message}))) ?? {};
  for (const kind in found) counts[kind] += found[kind];
  if (found.failed) failed.push(name);
  const end = `${found.failed ? 'FAILED' : 'OK'} after ${Math.round((Date.now() - start) / 1000)} s`;
  console.log(`--- ${name}: ${[end, ...(message ? [message] : formatCounts(found))].join(', ')}`);
}

const quietly = (command, args, env) => run(command, args, {env, isQuiet: true});

const cores = availableParallelism();
/** How many steps of the test run fit into memory at the same time. Each gets 3 GB, as much as a bundler needs. */
const room = Math.floor((process.availableMemory?.() ?? freemem()) / (3 * 1024 ** 3));
const lanes = isWhole ? Math.max(1, Math.min(5, room)) : 1;
const bundler = ['--max-workers', String(Math.ceil(cores / lanes))];

const bundle = async (platform) => {
  const folder = `.cache/${platform}`;
  await quietly('expo', ['export', '--platform', platform, '--output-dir', folder, ...bundler], mockServerSettings);
  rmSync(join(root, folder), {recursive: true, force: true});
};
const buildWeb = (folder, env) =>
  quietly('node', ['tools/web/build.mjs', `.cache/${folder}`, ...bundler], {...mockServerSettings, ...env});

const unitStep = (workers) => ['unit and component tests', () => unitTests(files.unit, {isWhole, workers})];
const mockServerStep = ['tests of the mock server', () => mockServerTests(files.mockServer, {isWhole})];

/** Name of the step that builds the bundles for the browser tests. */
const BUNDLES = 'browser bundles';
const bundleStep = [
  BUNDLES,
  async () => {
    await buildWeb('web');
    // Anyone can read these scripts, so they must not contain the password for biometric sign-in.
    const web = join(results, 'web');
    const scripts = readdirSync(web, {recursive: true}).filter((name) => name.endsWith('.js'));
    const {EXPO_PUBLIC_BIOMETRIC_PASSWORD: password} = mockServerSettings;
    const exposed = scripts.filter((name) => readFileSync(join(web, name), 'utf8').includes(password));
    if (!scripts.length || exposed.length)
      throw new Error(
        `The browser bundle has no scripts, or they contain the biometric sign-in password: ${exposed.join(', ')}`,
      );
    // The gallery is built after the app, as most of its code is then in the bundler's cache.
    const opensGallery = (file) => readFileSync(join(root, file), 'utf8').includes('localhost:8086');
    if (files.browser.some(opensGallery)) await buildWeb('gallery', {EXPO_PUBLIC_GALLERY: '1'});
  },
];
const browserStep = [
  'browser tests',
  async () => {
    if (failed.includes(BUNDLES)) throw new Error('The browser bundles could not be built.');
    return browserTests(files.browser, {isWhole});
  },
];

async function checkAll() {
  const steps = [
    bundleStep,
    ['Android bundle', () => bundle('android')],
    ['iOS bundle', () => bundle('ios')],
    ['types', () => quietly('tsc', ['--noEmit'])],
    [
      'lint',
      async () => {
        await quietly('biome', ['check', '.']);
        await quietly('node', ['tools/layers.mjs']);
      },
    ],
    ['native projects', () => checkNative(mockServerSettings)],
    mockServerStep,
  ];
  // Unit tests have a time limit, so they only run alongside the bundlers if there are enough cores and memory.
  const isBeside = lanes > 1 && cores >= 8;
  if (isBeside) steps.unshift(unitStep(Math.min(room, Math.floor(cores / 2))));
  await Promise.all(
    Array.from({length: lanes}, async () => {
      for (let next = steps.shift(); next; next = steps.shift()) await step(...next);
    }),
  );
  if (!isBeside) await step(...unitStep(cores));
  await step(...browserStep);
}

async function checkFiles() {
  if (files.unit.length) await step(...unitStep(cores));
  if (files.mockServer.length) await step(...mockServerStep);
  if (files.browser.length) for (const each of [bundleStep, browserStep]) await step(...each);
}

await (isWhole ? checkAll() : checkFiles());
if (failed.length) console.log(`\nFAILED: ${failed.join(', ')}`);
console.log(`\n${formatCounts(counts).join(', ')}`);
process.exit(failed.length ? 1 : 0);
