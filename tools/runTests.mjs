/** The three runners of tests. A whole run prints what fails; of single files each test is named. */
import {existsSync, readFileSync, rmSync} from 'node:fs';
import {join} from 'node:path';
import {browser} from './install.mjs';
import {root, run} from './run.mjs';

/** All tests that have run so far. */
export const counts = {passed: 0, failed: 0, skipped: 0};

/** Runs tests and counts what they report; tells how many passed. */
async function runTests(command, args, {report, read, ...options}) {
  const file = join(root, '.cache', report);
  rmSync(file, {force: true});
  let found = {passed: 0, failed: 0, skipped: 0};
  try {
    await run(command, args, options);
  } finally {
    if (existsSync(file)) found = read(readFileSync(file, 'utf8'));
    for (const kind in counts) counts[kind] += found[kind];
  }
  return `${found.passed} passed`;
}

export function unitTests(files, {isWhole, workers}) {
  const chosen = isWhole ? ['--reporters=summary'] : ['--runTestsByPath', ...files];
  return runTests('npx', ['jest', `--maxWorkers=${workers}`, '--json', '--outputFile=.cache/jest.json', ...chosen], {
    isQuiet: isWhole,
    report: 'jest.json',
    read(report) {
      const {numPassedTests, numFailedTests, numRuntimeErrorTestSuites, numPendingTests} = JSON.parse(report);
      return {passed: numPassedTests, failed: numFailedTests + numRuntimeErrorTestSuites, skipped: numPendingTests};
    },
  });
}

export function standInTests(files, {isWhole}) {
  const print = ['--test-reporter=spec', '--test-reporter-destination=stdout'];
  const report = ['--test-reporter=tap', '--test-reporter-destination=.cache/standIn.tap'];
  return runTests('node', ['--import', 'tsx', '--test', ...print, ...report, ...files], {
    isQuiet: isWhole,
    report: 'standIn.tap',
    read(report) {
      const count = (name) => Number(report.match(new RegExp(`^# ${name} (\\d+)`, 'm'))?.[1] ?? 0);
      return {passed: count('pass'), failed: count('fail'), skipped: count('skipped')};
    },
  });
}

/** They open the bundles in `.cache/`, which are to be built before. */
export async function browserTests(files, {isWhole}) {
  // On a terminal one line tells how far a whole run is.
  const quiet = process.stdout.isTTY ? 'line' : 'failures';
  const chosen = isWhole ? [`--reporter=${quiet},json`] : ['--reporter=list,json', ...files];
  return runTests('npx', ['playwright', 'test', ...chosen], {
    env: {CHROMIUM: await browser(), PLAYWRIGHT_JSON_OUTPUT_FILE: '.cache/playwright.json'},
    report: 'playwright.json',
    read(report) {
      const {stats, errors} = JSON.parse(report);
      return {passed: stats.expected + stats.flaky, failed: stats.unexpected + errors.length, skipped: stats.skipped};
    },
  });
}
