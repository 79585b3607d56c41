/**
 * Repeats the flows of `userFlows.ts` in the browser build, each time with one fault in one request. A failed step is
 * repeated, as a user would do, and then the flow has to continue. Prints where users get stuck, read technical text or
 * see no message. Usage:
 *   npm run faults -- [flow …] [--kinds=page500,refused] [--workers=4] [--no-build] [--all]
 * `--all` prints the result of every fault. Screenshots of failures are saved in .cache/faults.
 */
import {mkdirSync} from 'node:fs';
import {join} from 'node:path';
import {type Browser, chromium, type Route} from '@playwright/test';
import {startOwnMockServer} from '../../e2e/ownMockServer';
import {findOrInstallBrowser} from '../install.mjs';
import {root, run} from '../run.mjs';
import {mockServerSettings} from '../settings.mjs';
import {serve} from '../web/serve.mjs';
import {userFlows} from './userFlows';

const APP = 'http://localhost:8095';
const STEP_TIMEOUT = 4500;
const REFUSAL = 'ทดสอบปฏิเสธ';
/**
 * Tested line by line, and only against text first seen after the fault, so words that the page
 * already showed don't count.
 */
const technical =
  /[A-Z]+_ERROR|undefined|\bnull\b|NaN|\[object|TypeError|Cannot |status code|<html|Internal Server|Invalid Date|SyntaxError/;
/**
 * Matches the text of `REFUSAL` too, so an app that simply shows the server's message passes as
 * having told the user.
 */
const telling = /ปฏิเสธ|ไม่สำเร็จ|ไม่สามารถ|ไม่ได้|อีกครั้ง|ขัดข้อง|ไม่พบ|ไม่ทราบผล/;
/** Labels of the buttons that users may press after a failure. */
const recoveryButtons = ['ตกลง', 'ลองอีกครั้ง', 'ปิด', 'ออกจากหน้านี้', 'กลับหน้าหลัก', 'โหลดใหม่'];
const sleep = (time: number) => new Promise<void>((done) => setTimeout(done, time));

const words = process.argv.slice(2);
const printsAll = words.includes('--all');

/** Faults that can be injected into a request. */
const kinds = {
  page500: (route: Route, headers: Record<string, string>) =>
    route.fulfill({
      status: 500,
      headers: {...headers, 'Content-Type': 'text/html'},
      body: '<html><h1>Internal Server Error</h1></html>',
    }),
  refused: (route: Route, headers: Record<string, string>) =>
    route.fulfill({headers, json: {success: false, message: REFUSAL}}),
  dropped: (route: Route) => route.abort('connectionreset'),
  /** The server processes the request, but the response is lost. */
  lost: (route: Route, _: object, lose: () => Promise<unknown>) => lose().then(() => route.fallback()),
  // The 3 seconds are below `STEP_TIMEOUT`, so a step that waits for this response still has about
  // 1.5 seconds to finish.
  late: async (route: Route) => {
    await sleep(3000);
    return route.fallback();
  },
  empty: (route: Route, headers: Record<string, string>) =>
    route.fulfill({headers, json: {success: true, result: null, message: ''}}),
};
type Kind = keyof typeof kinds;

/** The `count`th request to a path. */
interface RequestIndex {
  path: string;
  /**
   * Starts at 1 and counts per path, from the moment when the flow is armed.
   */
  count: number;
}
interface Attempt {
  flow: string;
  fault?: RequestIndex & {kind: Kind};
}
interface Result extends Attempt {
  /**
   * `fine` means that no step failed, `recovered` that the flow went on after a failure, and
   * `stuck` that it didn't.
   */
  outcome: 'fine' | 'recovered' | 'stuck';
  notes: string[];
  /** Requests to the main API and the chat server during the flow. */
  requests: RequestIndex[];
}

/**
 * `no message shown` doesn't match, so a recovered run with only that note isn't wrong. It is
 * listed separately at the end.
 */
const isWrong = ({outcome, notes}: Result) =>
  outcome === 'stuck' || notes.some((note) => /^(blank|technical|error)/.test(note));
/**
 * For example, flow `pay` with the fault `lost` in the 2nd request to `/a/b` gives `pay lost b 2`,
 * and its screenshot is `pay.lost.b.2.png`.
 */
const nameOf = ({flow, fault}: Attempt) =>
  fault ? `${flow} ${fault.kind} ${fault.path.split('/').pop()} ${fault.count}` : flow;

const lineOf = (result: Result) => `${nameOf(result)}: ${[result.outcome, ...result.notes].join('; ')}`;

async function runFlow(browser: Browser, site: string, {flow, fault}: Attempt): Promise<Result> {
  const control = (name: string, body = {}) =>
    fetch(`${site}/control/${name}`, {
      method: 'POST',
      headers: {'Content-Type': 'application/json'},
      body: JSON.stringify(body),
    });
  await control('reset');

  const context = await browser.newContext({
    baseURL: APP,
    viewport: {width: 375, height: 812},
    locale: 'th-TH',
    timezoneId: 'Asia/Bangkok',
    reducedMotion: 'reduce',
  });
  context.setDefaultTimeout(STEP_TIMEOUT);
  const page = await context.newPage();
  const requests: RequestIndex[] = [];
  const errors: string[] = [];
  const before = new Set<string>();
  const after = new Set<string>();
  // Requests before this is set pass through uncounted. The run without a fault and the runs with
  // one thus start counting at the same point of the flow.
  let isArmed = false;
  let hits = 0;
  page.on('pageerror', ({message}) => errors.push(message.slice(0, 160)));
  // Sorts the visible lines by whether the fault has already happened. A failed read counts as
  // empty text, so polling during a page change can't reject.
  const look = async () => {
    const text = await page
      .locator('body')
      .innerText({timeout: 1500})
      .catch(() => '');
    for (const line of text.split('\n').filter((line) => line.trim())) (hits ? after : before).add(line.trim());
    return text;
  };
  // Polls during the whole flow, as a message may disappear before the flow ends.
  const watch = setInterval(look, 500);

  await context.route(/^http:\/\/localhost:(2022|2023)\/(?!socket\.io)/, (route) => {
    const request = route.request();
    // Preflight requests are left out, or they would raise the count of a path and take the fault
    // meant for the real request.
    if (!isArmed || request.method() === 'OPTIONS') return route.fallback();
    const path = new URL(request.url()).pathname.replace('/api/v1/insurance', '');
    // With two earlier requests to the same path, this is the third, so `count` is 3.
    const count = requests.filter((earlier) => earlier.path === path).length + 1;
    requests.push({path, count});
    // Without a fault, `fault?.path` is undefined and everything passes. With one, path and count
    // match only once, so a repeated request reaches the server.
    if (fault?.path !== path || fault.count !== count) return route.fallback();
    hits++;
    // The app and the API have different origins. A fulfilled response never comes from the
    // server, so it needs its own CORS headers, or the browser would hide it from the app.
    const headers = {'Access-Control-Allow-Origin': APP, 'Access-Control-Allow-Credentials': 'true'};
    return kinds[fault.kind](route, headers, () => control('answer', {path, lose: true}));
  });

  // Shares the `requests` array with the route handler, so requests made later still end up in the
  // result.
  const result: Result = {flow, fault, outcome: 'fine', notes: [], requests};
  const fail = (failure: unknown) => {
    result.outcome = 'stuck';
    result.notes.push(
      String((failure as Error).message)
        .split('\n')[0]
        .slice(0, 140),
    );
  };
  const {begin, steps} = userFlows[flow];
  try {
    await begin(page, () => {
      isArmed = true;
    }).catch(fail);
    // Also arms flows whose `begin` didn't call its callback.
    isArmed = true;
    for (let at = 0; at < steps.length; at++) {
      const [title, act] = steps[at];
      try {
        await act(page);
        if (result.outcome === 'stuck') result.outcome = 'recovered';
      } catch (failure) {
        fail(failure);
        result.notes.push(`stopped at "${title}"`);
        // If the fault hasn't happened yet, it can't be the cause, so there is nothing to recover
        // from. Runs without a fault always stop here.
        if (!hits) break;
        await again(at);
        if (result.outcome === 'stuck') break;
      }
    }
    // Is longer than the polling interval, so a message that follows the last step can still be
    // seen.
    await sleep(600);
  } catch (failure) {
    fail(failure);
  }

  /**
   * Closes open messages, and repeats the failed step. If it fails again, starts from earlier steps, and finally from
   * the previous screen.
   */
  async function again(at: number) {
    // Waits while the app checks whether the server received a request whose response was lost.
    await page
      .getByText(/^กำลัง(ทำ|บันทึก)รายการ/)
      .last()
      .waitFor({state: 'hidden', timeout: 20_000});
    // For a failure at step 4, this tries step 4, then 3 to 4, then 1 to 4, and finally goes back
    // a screen and tries 3 to 4. Near the start, the range is cut off at step 0.
    for (const {back, leaves = false} of [{back: 0}, {back: 1}, {back: 3}, {back: 1, leaves: true}]) {
      const exit = page.getByRole('button', {name: 'ย้อนกลับ'}).last();
      if (leaves) await exit.click().catch(() => {});
      for (const name of recoveryButtons) {
        const button = page.getByRole('button', {name, exact: true}).last();
        if (await button.isVisible()) await button.click({timeout: 800}).catch(() => {});
      }
      try {
        for (const [, act] of steps.slice(Math.max(0, at - back), at + 1)) await act(page);
        result.outcome = 'recovered';
        return;
      } catch {
        // Continues with the next attempt.
      }
    }
  }

  const text = await look();
  clearInterval(watch);
  // Drops lines that were already visible before the fault, so a permanent label can't pass for an
  // error message.
  const fresh = [...after].filter((line) => !before.has(line));
  const raw = fresh.find((line) => technical.test(line));
  if (text.trim().length < 5) result.notes.push('blank page');
  if (raw) result.notes.push(`technical text: ${raw.slice(0, 100)}`);
  if (errors.length) result.notes.push(`error: ${errors[0]}`);
  // After a late, empty or lost response the flow may rightly go on without an error, so no
  // message is demanded.
  if (hits && fault && !['late', 'empty', 'lost'].includes(fault.kind) && !fresh.some((line) => telling.test(line)))
    result.notes.push('no message shown');
  if (isWrong(result))
    await page
      .screenshot({path: join(root, '.cache/faults', `${nameOf(result).replaceAll(' ', '.')}.png`)})
      .catch(() => {});
  await context.close();
  return result;
}

/** Distributes the runs of the user flows among workers. Each worker has its own browser and its own mock server. */
async function runFlows(tries: readonly Attempt[], workers: number): Promise<Result[]> {
  // All workers take from this one queue. `shift` runs without an `await` in between, so no
  // attempt is run twice. Results are in order of completion.
  const left = [...tries];
  const results: Result[] = [];
  const executablePath = await findOrInstallBrowser();
  const worker = async () => {
    const {site, args, close} = await startOwnMockServer();
    const browser = await chromium.launch({executablePath, args});
    for (let next = left.shift(); next; next = left.shift()) {
      const result = await runFlow(browser, site, next);
      results.push(result);
      if (next.fault && (isWrong(result) || printsAll)) console.log(lineOf(result));
    }
    await Promise.all([browser.close(), close()]);
  };
  // Two attempts with four workers start only two browsers, and an empty list starts none.
  await Promise.all(Array.from({length: Math.min(workers, tries.length)}, worker));
  return results;
}

/**
 * `--workers=4` gives `4`, `--no-build` gives an empty string, and a missing option gives
 * undefined. Flags must therefore be compared with undefined, not tested for truth.
 */
const option = (name: string) => words.find((word) => word.startsWith(`--${name}`))?.replace(/^--[\w-]+=?/, '');
const named = words.filter((word) => !word.startsWith('--'));
const workers = Number(option('workers') || 4);
const chosen = (option('kinds')?.split(',') ?? Object.keys(kinds)) as Kind[];
mkdirSync(join(root, '.cache/faults'), {recursive: true});
if (option('no-build') === undefined)
  await run('node', ['tools/web/build.mjs', '.cache/web'], {env: mockServerSettings});
const site = await serve('.cache/web', Number(new URL(APP).port));

/**
 * Runs each flow without a fault first, which records the requests that can then be made to fail.
 */
const plain = await runFlows(
  (named.length ? named : Object.keys(userFlows)).map((flow) => ({flow})),
  workers,
);
const open = plain.filter(({outcome}) => outcome === 'fine');
for (const {flow, notes, outcome} of plain)
  if (outcome !== 'fine') console.log(`${flow} fails even without a fault: ${notes.join('; ')}`);
/**
 * Makes one attempt per request and kind: a flow with 10 requests and all 6 kinds gives 60.
 */
const results = await runFlows(
  open.flatMap(({flow, requests}) =>
    requests.flatMap((request) => chosen.map((kind) => ({flow, fault: {...request, kind}}))),
  ),
  workers,
);
const wrong = results.filter(isWrong);
console.log("\nFailed without a message, which is only acceptable for requests that the user didn't start:");
const quiet = results.filter((result) => !isWrong(result) && result.notes.includes('no message shown'));
// The set merges lines that differ only in kind or count.
for (const line of new Set(quiet.map(({flow, fault}) => `  ${flow}: ${fault?.path}`))) console.log(line);
console.log(`\n${results.length} attempts, ${wrong.length} failed`);
site.close();
// Flows that fail without a fault also cause exit code 1, as their requests weren't tested.
// Missing messages alone don't.
process.exit(wrong.length || open.length < plain.length ? 1 : 0);
