/**
 * Measures the browser build: `npm run bench`. Most times are compared with the start-up time of an empty app, which is
 * measured before each run. A busy machine slows down the empty app as well, so it hardly affects the comparison.
 */
import {mkdirSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {findOrInstallBrowser, installPackages} from './install.mjs';
import {root, run} from './run.mjs';
import {mockServerSettings} from './settings.mjs';
import {serve} from './web/serve.mjs';

await installPackages();
const {chromium} = await import('@playwright/test');

const RUNS = 7;
const TYPING_ROUNDS = 20;
const SLOWER = 6;
/** A phone's connection. The latency is in milliseconds, the throughput in bytes per second. */
const MOBILE = {offline: false, latency: 100, downloadThroughput: 500_000, uploadThroughput: 500_000};
const LIMITS = {
  splash: 2,
  signIn: 1.5,
  script: 300,
  home: 3,
  prices: 2,
  keyStroke: 1.3,
  handledStroke: 0.1,
  lateFrames: 0.05,
};

const empty = join(root, '.cache/empty');
mkdirSync(empty, {recursive: true});
writeFileSync(
  join(empty, 'index.js'),
  `import {registerRootComponent} from 'expo';
import {Text} from 'react-native';
registerRootComponent(() => <Text>ready</Text>);
`,
);
writeFileSync(join(empty, 'package.json'), '{"name": "empty", "main": "index.js"}');
writeFileSync(join(empty, 'app.json'), '{"expo": {"name": "empty", "slug": "empty", "platforms": ["web"]}}');

if (!process.argv.includes('--no-build')) {
  await run('expo', ['export', '--platform', 'web', '--output-dir', 'dist'], {cwd: empty});
  await run('node', ['tools/web/build.mjs', '.cache/web'], {env: mockServerSettings});
  await run('node', ['tools/web/build.mjs', '.cache/gallery'], {
    env: {...mockServerSettings, EXPO_PUBLIC_GALLERY: '1'},
  });
}
const servers = [
  await serve('.cache/empty/dist', 8091),
  await serve('.cache/web', 8092),
  await serve('.cache/gallery', 8093),
];
const browser = await chromium.launch({executablePath: await findOrInstallBrowser()});

/**
 * Opens a URL with a throttled CPU. Returns the times at which the given texts appeared, and the size of the scripts
 * that had loaded by then, in kilobytes.
 */
async function open(address, texts) {
  const context = await browser.newContext({viewport: {width: 375, height: 812}});
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Network.enable');
  await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
  const scripts = new Set();
  let bytes = 0;
  session.on('Network.responseReceived', ({requestId, type}) => type === 'Script' && scripts.add(requestId));
  session.on('Network.loadingFinished', ({requestId, encodedDataLength}) => {
    if (scripts.has(requestId)) bytes += encodedDataLength;
  });
  // The page itself records when the texts appear, as Playwright would notice them with a delay.
  await page.addInitScript((wanted) => {
    globalThis.seen = {};
    const look = () => {
      const shown = document.body?.textContent ?? '';
      for (const text of wanted)
        if (!(text in globalThis.seen) && shown.includes(text)) globalThis.seen[text] = performance.now();
      requestAnimationFrame(look);
    };
    look();
  }, texts);
  await page.goto(address, {waitUntil: 'commit'});
  const last = texts.at(-1);
  await page.waitForFunction((text) => text in globalThis.seen, last, {timeout: 60_000});
  const loaded = bytes;
  const seen = await page.evaluate(() => globalThis.seen);
  await context.close();
  return {times: texts.map((text) => seen[text]), kilobytes: loaded / 1024};
}

/**
 * Opens a form in the gallery. The returned function `type` types some characters, and resolves to the script time per
 * character, in milliseconds.
 */
async function openForm(address, rate = 1) {
  const page = await browser.newPage({viewport: {width: 375, height: 812}});
  const session = await page.context().newCDPSession(page);
  // Counts only the CPU time of this page, so that other processes have little influence.
  await session.send('Performance.enable', {timeDomain: 'threadTicks'});
  await page.goto(`http://localhost:8093/?page=${address}`);
  await page.getByRole('textbox').first().click();
  await session.send('Emulation.setCPUThrottlingRate', {rate});
  const script = async () => {
    await page.waitForTimeout(50);
    const {metrics} = await session.send('Performance.getMetrics');
    return metrics.find(({name}) => name === 'ScriptDuration').value * 1000;
  };
  const STROKES = 20;
  const type = async () => {
    const before = await script();
    for (let i = 0; i < STROKES; i++) {
      await page.keyboard.press('a');
      // Waits for the next frame, as users never type two characters within one.
      await page.waitForTimeout(20);
    }
    return ((await script()) - before) / STROKES;
  };
  return {type, close: () => page.close()};
}

/** Scrolls through a list of 1,000 rows. Returns the share of late frames, and whether the end was reached. */
async function scroll() {
  const page = await browser.newPage({viewport: {width: 375, height: 812}});
  await page.goto('http://localhost:8093/?page=list');
  const row = (number) => page.getByText(new RegExp(`ฉบับที่ ${number}$`));
  await row(1).waitFor();
  const frames = page.evaluate(
    () =>
      new Promise((done) => {
        const gaps = [];
        let last = performance.now();
        const next = (now) => {
          gaps.push(now - last);
          last = now;
          if (globalThis.stopped) done(gaps);
          else requestAnimationFrame(next);
        };
        requestAnimationFrame(next);
      }),
  );
  await page.mouse.move(180, 400);
  for (let i = 0; i < 400 && !(await row(1000).count()); i++) await page.mouse.wheel(0, 600);
  const isAtEnd = (await row(1000).count()) > 0;
  await page.evaluate(() => {
    globalThis.stopped = true;
  });
  const gaps = await frames;
  await page.close();
  return {isAtEnd, late: gaps.filter((gap) => gap > 50).length / gaps.length};
}

const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

/** Opens the empty app, and measures the time until its text appears. */
const openEmpty = () => open('http://localhost:8091', ['ready']);

/** Returns a row of the report with the median time, and the median ratio to the start-up time of the empty app. */
function compare(name, limit, rounds) {
  const share = median(rounds.map(({time, empty}) => time / empty));
  const time = median(rounds.map(({time}) => time));
  return [name, `${Math.round(time)} ms`, `${share.toFixed(2)} × empty app (limit ${limit})`, share <= limit];
}

async function startUp() {
  const rounds = [];
  for (let i = 0; i < RUNS; i++) {
    const empty = await openEmpty();
    const app = await open('http://localhost:8092', ['VERSION', 'รหัสผู้ใช้งาน']);
    rounds.push({empty: empty.times[0], emptyScript: empty.kilobytes, times: app.times, script: app.kilobytes});
  }
  const middle = (key) => Math.round(median(rounds.map((round) => round[key])));
  const script = middle('script');
  return [
    ['empty app', `${middle('empty')} ms`, `${middle('emptyScript')} KB`],
    compare(
      'splash',
      LIMITS.splash,
      rounds.map(({empty, times}) => ({empty, time: times[0]})),
    ),
    compare(
      'splash to sign-in',
      LIMITS.signIn,
      rounds.map(({empty, times}) => ({empty, time: times[1] - times[0]})),
    ),
    ['script until sign-in', `${script} KB`, `limit ${LIMITS.script} KB`, script <= LIMITS.script],
  ];
}

/** Presses one button, and returns the time until another button appears. Runs in the page. */
async function timeBetween([pressed, shown]) {
  const named = (text) =>
    [...document.querySelectorAll('[role=button], [role=link]')].find((one) => one.textContent.trim() === text);
  const start = performance.now();
  named(pressed).click();
  while (!named(shown)?.checkVisibility()) await new Promise(requestAnimationFrame);
  return performance.now() - start;
}

/** Opens the app, and types an agent's user code and password into the sign-in screen. */
async function typeAccount() {
  const context = await browser.newContext({viewport: {width: 375, height: 812}});
  const page = await context.newPage();
  await page.goto('http://localhost:8092');
  await page.getByLabel('รหัสผู้ใช้งาน').fill('KV10001');
  await page.getByLabel('รหัสผ่าน', {exact: true}).fill('kuv1234');
  // Lets the next screens load in the background, as they would while a user is typing.
  await page.waitForTimeout(2000);
  return {page, session: await context.newCDPSession(page), close: () => context.close()};
}

/**
 * Starts the mock server, and measures several rounds. Each round first measures the empty app, and then calls
 * `measure` with a new page whose sign-in screen is filled in.
 */
async function withMockServer(measure) {
  const stop = new AbortController();
  // If a mock server is already running, the new one fails to start, and the measurements use the running one.
  const ended = run('node', ['--import', 'tsx', 'server/main.ts'], {signal: stop.signal, stdio: 'ignore'}).catch(
    () => {},
  );
  while (!(await fetch('http://localhost:2025/').catch(() => null))) await new Promise((done) => setTimeout(done, 100));
  const rounds = [];
  for (let i = 0; i < RUNS; i++) {
    const [empty] = (await openEmpty()).times;
    const {page, session, close} = await typeAccount();
    rounds.push({empty, time: await measure(page, session)});
    await close();
  }
  stop.abort();
  await ended;
  return rounds;
}

async function home() {
  const rounds = await withMockServer(async (page, session) => {
    await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
    return page.evaluate(timeBetween, ['เข้าสู่ระบบ', 'เช็คเบี้ยประกัน']);
  });
  return [compare('sign-in to home', LIMITS.home, rounds)];
}

/**
 * Labels of the buttons and options that an agent presses to sign in, and to select a car and its cover. The car is
 * always two years old, as prices depend on its age.
 */
const carChoices = [
  ...['เข้าสู่ระบบ', 'เช็คเบี้ยประกัน', 'ประกันรถ', 'เช็คเบี้ยออโต้', 'SIAMA'],
  ...['เลือกปี', String(new Date().getFullYear() - 2), 'เลือกรุ่นรถยนต์', 'ARUNA'],
  ...['เลือกรายละเอียดรุ่นรถ', '1.5 S AT', 'ประเภทประกัน', 'ชั้น 1 ซ่อมอู่'],
];

/** Measures how long the prices for a car take to appear on a phone's connection. */
async function prices() {
  const rounds = await withMockServer(async (page, session) => {
    await session.send('Network.enable');
    await session.send('Network.emulateNetworkConditions', MOBILE);
    await session.send('Emulation.setCPUThrottlingRate', {rate: SLOWER});
    for (const name of carChoices) {
      const [button, brand] = ['button', 'radio'].map((role) => page.getByRole(role, {name, exact: true}));
      await button.or(brand).last().click();
      // Waits between the choices, as a user would.
      await page.waitForTimeout(500);
    }
    return page.evaluate(timeBetween, ['เช็คเบี้ย', 'ออกใบเสนอราคา']);
  });
  return [compare('prices', LIMITS.prices, rounds)];
}

async function typing() {
  const forms = [await openForm('form150&fields=5'), await openForm('form150&fields=150')];
  const strokes = [[], []];
  for (let i = 0; i < TYPING_ROUNDS; i++) {
    for (const [form, {type}] of forms.entries()) {
      const time = await type();
      // Skips the first rounds, in which the browser is still compiling the scripts.
      if (i >= TYPING_ROUNDS / 4) strokes[form].push(time);
    }
  }
  for (const form of forms) await form.close();
  const [few, many] = strokes.map(median);
  const times = `${(many / few).toFixed(2)} × 5 fields (limit ${LIMITS.keyStroke})`;
  return [
    ['keystroke, 5 fields', `${few.toFixed(2)} ms`, ''],
    ['keystroke, 150 fields', `${many.toFixed(2)} ms`, times, many <= few * LIMITS.keyStroke],
  ];
}

/** Measures keystrokes in a form that runs a script on every change, like some forms from the server. */
async function handling() {
  const {type, close} = await openForm('server-form', SLOWER);
  const rounds = [];
  for (let i = 0; i < RUNS + 2; i++) {
    const [empty] = (await openEmpty()).times;
    rounds.push({empty, time: await type()});
  }
  await close();
  return [compare('keystroke with handler', LIMITS.handledStroke, rounds.slice(2))];
}

async function list() {
  const {isAtEnd, late} = await scroll();
  const end = isAtEnd ? 'scrolled to its end' : "didn't reach the end";
  return [
    ['list of 1,000 rows', end, `${(late * 100).toFixed(1)} % late frames`, isAtEnd && late <= LIMITS.lateFrames],
  ];
}

// To run only some of the measurements, pass their names: `npm run bench -- typing`.
const parts = {start: startUp, home, prices, typing, handling, list};
const wanted = Object.keys(parts).filter((name) => process.argv.includes(name));
const rows = [];
for (const name of wanted.length ? wanted : Object.keys(parts)) rows.push(...(await parts[name]()));
await browser.close();
for (const server of servers) server.close();

for (const [name, value, note, isKept = true] of rows)
  console.log(`${isKept ? ' ' : '!'} ${name.padEnd(24)}${value.padStart(20)}   ${note}`);
process.exitCode = rows.every(([, , , isKept = true]) => isKept) ? 0 : 1;
