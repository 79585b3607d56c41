/** All checks: `npm test`. Those without a browser run side by side, as many as the memory allows. */
import {mkdirSync, readdirSync, readFileSync, rmSync} from 'node:fs';
import {availableParallelism, freemem} from 'node:os';
import {join} from 'node:path';
import {browser, installPackages} from './install.mjs';
import {root, run} from './run.mjs';

await installPackages();
const {standInSettings} = await import('./settings.mjs');
const {checkNative} = await import('./native.mjs');
const results = join(root, '.cache');
mkdirSync(results, {recursive: true});
const counts = {passed: 0, failed: 0, skipped: 0};
let isGood = true;

async function step(name, work) {
  const start = Date.now();
  try {
    await work();
    console.log(`--- ${name}: fine after ${Math.round((Date.now() - start) / 1000)} s`);
  } catch (failure) {
    isGood = false;
    console.log(`--- ${name}: FAILED. ${failure.message}`);
  }
}

const read = (file) => readFileSync(join(results, file), 'utf8');
const readJson = (file) => JSON.parse(read(file));
const quietly = (command, args, env) => run(command, args, {env, isQuiet: true});

/** What the largest of them, a bundler, takes. */
const MEMORY = 3 * 1024 ** 3;
const lanes = Math.max(1, Math.min(5, Math.floor((process.availableMemory?.() ?? freemem()) / MEMORY)));
const bundler = ['--max-workers', String(Math.ceil(availableParallelism() / lanes))];

const bundle = async (platform) => {
  const folder = `.cache/${platform}`;
  await quietly('npx', ['expo', 'export', '--platform', platform, '--output-dir', folder, ...bundler], standInSettings);
  rmSync(join(root, folder), {recursive: true, force: true});
};
const buildWeb = (folder, env) =>
  quietly('node', ['tools/web/build.mjs', `.cache/${folder}`, ...bundler], {...standInSettings, ...env});

const steps = Object.entries({
  types: () => quietly('npx', ['tsc', '--noEmit']),
  'browser bundles': async () => {
    await buildWeb('web');
    // Anyone can read what a browser loads.
    const scripts = readdirSync(join(results, 'web'), {recursive: true}).filter((name) => name.endsWith('.js'));
    const open = scripts.filter((name) => read(`web/${name}`).includes(standInSettings.EXPO_PUBLIC_BIOMETRIC_PASSWORD));
    if (!scripts.length || open.length) throw new Error(`The biometric sign-in password is in ${open.join(', ')}`);
    // After the app most of it lies in the bundler's cache.
    await buildWeb('gallery', {EXPO_PUBLIC_GALLERY: '1'});
  },
  'Android bundle': () => bundle('android'),
  'iOS bundle': () => bundle('ios'),
  lint: async () => {
    await quietly('npx', ['biome', 'check', '.']);
    await quietly('node', ['tools/layers.mjs']);
  },
  'native projects': () => checkNative(standInSettings),
  'tests of the stand-in': async () => {
    const files = readdirSync(join(root, 'server')).filter((name) => name.endsWith('.test.ts'));
    const report = ['--test-reporter=tap', '--test-reporter-destination=.cache/standIn.tap'];
    const print = ['--test-reporter=spec', '--test-reporter-destination=stdout'];
    try {
      await quietly('node', [
        '--import',
        'tsx',
        '--test',
        ...print,
        ...report,
        ...files.map((name) => `server/${name}`),
      ]);
    } finally {
      const count = (name) => Number(read('standIn.tap').match(new RegExp(`^# ${name} (\\d+)`, 'm'))?.[1] ?? 0);
      counts.passed += count('pass');
      counts.failed += count('fail');
    }
  },
});
await Promise.all(
  Array.from({length: lanes}, async () => {
    for (let next = steps.shift(); next; next = steps.shift()) await step(...next);
  }),
);

await step('unit and component tests', async () => {
  try {
    await run('npx', ['jest', '--json', '--outputFile=.cache/jest.json']);
  } finally {
    const {numPassedTests, numFailedTests, numPendingTests} = readJson('jest.json');
    counts.passed += numPassedTests;
    counts.failed += numFailedTests;
    counts.skipped += numPendingTests;
  }
});
await step('browser tests', async () => {
  const env = {CHROMIUM: await browser()};
  try {
    await run('npx', ['playwright', 'test'], {env});
  } finally {
    const {stats} = readJson('playwright.json');
    counts.passed += stats.expected + stats.flaky;
    counts.failed += stats.unexpected;
    counts.skipped += stats.skipped;
  }
});

console.log(`\n${counts.passed} passed, ${counts.failed} failed, ${counts.skipped} skipped`);
process.exit(isGood && !counts.failed ? 0 : 1);
