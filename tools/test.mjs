/** All checks, in the order in which a fault shows soonest: `npm test`. */
import {mkdirSync, readdirSync, readFileSync, rmSync} from 'node:fs';
import {join} from 'node:path';
import {browser, installPackages} from './install.mjs';
import {capture, root, run} from './run.mjs';

await installPackages();
const {standInSettings} = await import('./settings.mjs');
const {checkNative} = await import('./native.mjs');
const results = join(root, '.cache');
mkdirSync(results, {recursive: true});
const counts = {passed: 0, failed: 0, skipped: 0};
let isGood = true;

async function step(name, work) {
  const start = Date.now();
  console.log(`\n--- ${name}`);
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

await step('types', () => run('npx', ['tsc', '--noEmit']));
await step('lint', async () => {
  await run('npx', ['biome', 'check', '.']);
  await run('node', ['tools/layers.mjs']);
});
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
await step('tests of the stand-in', async () => {
  const files = readdirSync(join(root, 'server')).filter((name) => name.endsWith('.test.ts'));
  const output = await capture('node', ['--import', 'tsx', '--test', ...files.map((name) => `server/${name}`)]);
  const count = (name) => Number(output.match(new RegExp(`^# ${name} (\\d+)`, 'm'))?.[1] ?? 0);
  counts.passed += count('pass');
  counts.failed += count('fail');
  if (count('fail')) throw new Error('see above');
});
await step('native projects', () => checkNative(standInSettings));
await step('phone bundles', async () => {
  for (const platform of ['android', 'ios']) {
    const folder = `.cache/${platform}`;
    await run('npx', ['expo', 'export', '--platform', platform, '--output-dir', folder], {env: standInSettings});
    rmSync(join(root, folder), {recursive: true, force: true});
  }
});
await step('browser bundles', async () => {
  await run('node', ['tools/web/build.mjs', '.cache/web'], {env: standInSettings});
  // Anyone can read what a browser loads.
  const scripts = readdirSync(join(results, 'web'), {recursive: true}).filter((name) => name.endsWith('.js'));
  const open = scripts.filter((name) => read(`web/${name}`).includes(standInSettings.EXPO_PUBLIC_BIOMETRIC_PASSWORD));
  if (!scripts.length || open.length) throw new Error(`The biometric sign-in password is in ${open.join(', ')}`);
  await run('node', ['tools/web/build.mjs', '.cache/gallery'], {env: {...standInSettings, EXPO_PUBLIC_GALLERY: '1'}});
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
