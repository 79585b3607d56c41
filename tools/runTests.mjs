/**
 * Runs the unit tests, the browser tests and the tests of the mock server. A full run prints little unless a test
 * fails. A run of single files also reports what has passed.
 */
import {existsSync, readFileSync, rmSync} from 'node:fs';
import {join} from 'node:path';
import {findOrInstallBrowser} from './install.mjs';
import {root, run} from './run.mjs';

/** Runs tests, and returns how many passed, failed and were skipped. */
async function runTests(command, args, {report, read, ...options}) {
  const file = join(root, '.cache', report);
  rmSync(file, {force: true});
  const failure = await run(command, args, options).catch((problem) => problem);
  const found = existsSync(file) && read(readFileSync(file, 'utf8'));
  // Failed tests are part of the result. Any other failure is thrown.
  if (failure && !found.failed) throw failure;
  return found;
}

export function unitTests(files, {isWhole, workers}) {
  const chosen = isWhole ? ['--reporters=summary'] : ['--runTestsByPath', ...files];
  return runTests('jest', [`--maxWorkers=${workers}`, '--json', '--outputFile=.cache/jest.json', ...chosen], {
    isQuiet: isWhole,
    report: 'jest.json',
    read(report) {
      const {numPassedTests, numFailedTests, numRuntimeErrorTestSuites, numPendingTests} = JSON.parse(report);
      return {passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites, skipped: numPendingTests};
    },
  });
}

export function mockServerTests(files, {isWhole}) {
  const print = ['--test-reporter=spec', '--test-reporter-destination=stdout'];
  const report = ['--test-reporter=tap', '--test-reporter-destination=.cache/mockServer.tap'];
  return runTests('node', ['--import', 'tsx', '--test', ...print, ...report, ...files], {
    isQuiet: isWhole,
    report: 'mockServer.tap',
    read(report) {
      const count = (name) => Number(report.match(new RegExp(`^# ${name} (\\d+)`, 'm'))?.[1] ?? 0);
      return {passed: count('pass'), failed: count('fail'), skipped: count('skipped')};
    },
  });
}

/** Returns the tests of a Playwright report, or of one of its suites, that only passed on their second attempt. */
const findFlakyTests = ({suites = [], specs = []}) => [
  ...specs.filter(({tests}) => tests.some(({status}) => status === 'flaky')),
  ...suites.flatMap(findFlakyTests),
];

/** Runs the browser tests. They open the bundles in `.cache/`, which have to be built first. */
export async function browserTests(files, {isWhole}) {
  // In a terminal, a single line shows the progress of a full run.
  const quiet = process.stdout.isTTY ? 'line' : 'failures';
  return runTests('playwright', ['test', `--reporter=${isWhole ? quiet : 'list'},json`, ...(isWhole ? [] : files)], {
    env: {CHROMIUM: await findOrInstallBrowser(), PLAYWRIGHT_JSON_OUTPUT_FILE: '.cache/playwright.json'},
    report: 'playwright.json',
    read(report) {
      const {stats, errors, suites} = JSON.parse(report);
      for (const {file, title} of findFlakyTests({suites}))
        console.log(`--- passed only on the second attempt: e2e/${file}: ${title}`);
      return {passed: stats.expected + stats.flaky, failed: stats.unexpected + errors.length, skipped: stats.skipped};
    },
  });
}
