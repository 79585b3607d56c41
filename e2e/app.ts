import {test as base, expect, type FrameLocator, type Page} from '@playwright/test';
import {PASSWORD} from '../server/accounts';
import {startOwnMockServer} from './ownMockServer';

/** URL of the web site that this worker's mock server serves. */
let site = '';

/** Records every text that is rendered, for `glimpse`. Runs in the page before the app starts. */
function recordTexts() {
  const drawn: string[] = [];
  Object.assign(globalThis, {drawn});
  const keep = ({textContent}: Node) => textContent && drawn.push(textContent);
  new MutationObserver((changes) => {
    for (const {type, target, addedNodes} of changes) (type === 'childList' ? addedNodes : [target]).forEach(keep);
  }).observe(document, {childList: true, characterData: true, subtree: true});
}

/** Options for tests that emulate a computer with a keyboard and a mouse. By default, tests emulate a phone. */
export const atDesk = {hasTouch: false, isMobile: false};

/**
 * Playwright's `test` with a separate mock server for each worker, as the tests run in parallel. Also fails a test if
 * the app violates the Content Security Policy.
 */
export const test = base.extend<object, {args: string[]}>({
  context: async ({context}, use) => {
    await context.addInitScript(recordTexts);
    // On Macs, Chromium would open the share sheet of macOS, which tests can't close.
    await context.addInitScript(() => Object.assign(Navigator.prototype, {share: undefined, canShare: undefined}));
    const violations: string[] = [];
    context.on('console', (message) => {
      if (message.text().includes('Content Security Policy')) violations.push(message.text());
    });
    await use(context);
    expect(violations, 'violations of the Content Security Policy').toEqual([]);
  },
  args: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the required fixtures from this pattern
    async ({}, use) => {
      const own = await startOwnMockServer();
      site = own.site;
      await use(own.args);
      await own.close();
    },
    {scope: 'worker', auto: true},
  ],
  launchOptions: [({launchOptions, args}, use) => use({...launchOptions, args}), {scope: 'worker'}],
});

async function control(path: string, body: object) {
  const response = await fetch(`${site}/control/${path}`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify(body),
  });
  return response.json();
}

interface SeenRequest {
  path: string;
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: the body differs by request
  body: any;
  files: {field: string; name: string; type: string; size: number}[];
  /** Names of the parts of a multipart form, in order. */
  parts: string[];
}

/** Functions that control and inspect the mock server. */
export const mockServer = {
  /** Restores the initial data, clears the request log and sets the clock to `now`, or to the real time. */
  reset: (now?: string) => control('reset', {now}),
  /**
   * Changes the response to the next request to a path, or to the next `times` requests. `drop` closes the connection
   * without processing the request, `lose` closes it after processing the request.
   */
  answer: (
    path: string,
    next: {answer?: unknown; status?: number; delay?: number; drop?: boolean; lose?: boolean; times?: number},
  ) => control('answer', {path, ...next}),
  /** Sets the mock server's clock `minutes` ahead of the real time. */
  pass: (minutes: number) => control('clock', {now: new Date(Date.now() + minutes * 60_000).toISOString()}),
  setClock: (now: string) => control('clock', {now}),
  /** Moves a submitted job back to the waiting list, as staff do if the job has to be submitted again. */
  setBack: (quo_num: string) => control('set-back', {quo_num}),
  /** Ends the sessions of all users. */
  signOut: () => control('sign-out', {}),
  emit: (event: string, payload: object, namespace = '/') => control('emit', {event, payload, namespace}),
  requests: async (path: string): Promise<SeenRequest[]> =>
    (await fetch(`${site}/control/requests?path=${encodeURIComponent(path)}`)).json(),
  /** Pays a Thai QR code or a card link, as the customer would. */
  pay: (reference: string) => fetch(`${site}/pay/${reference}`, {method: 'POST'}),
  /** Signs a life insurance application through the link that was sent to the customer. */
  sign: (reference: string) => fetch(`${site}/sign/${reference}`, {method: 'POST'}),
  /** Text messages that the mock server has sent. */
  texts: async (): Promise<{tel: string; text: string}[]> => (await fetch(`${site}/control/texts`)).json(),
};

/**
 * Makes all requests to a path fail while `until` runs, with the error `message` or, by default, an HTML error page.
 */
export async function refuse(page: Page, path: string, until: () => Promise<unknown>, message?: string) {
  const requests = `**${path}`;
  await page.route(requests, (route) => {
    const answer = message ? {json: {success: false, message}} : {status: 500, body: '<h1>Internal Server Error</h1>'};
    const headers = {
      'Access-Control-Allow-Origin': route.request().headers().origin,
      'Access-Control-Allow-Credentials': 'true',
    };
    return route.fulfill({...answer, headers});
  });
  await until();
  await page.unroute(requests);
}

/**
 * Waits for a text to appear. Also succeeds if the text has already disappeared, as some messages are only shown
 * briefly.
 */
export async function glimpse(page: Page, text: string) {
  const isDrawn = (sought: string) =>
    (globalThis as unknown as {drawn: string[]}).drawn.some((each) => each.includes(sought));
  await expect.poll(() => page.evaluate(isDrawn, text), `"${text}" has been shown`).toBe(true);
}

export async function typeAccount(page: Page | FrameLocator, cuscode: string, password = PASSWORD) {
  await page.getByLabel('รหัสผู้ใช้งาน').fill(cuscode);
  await page.getByLabel('รหัสผ่าน', {exact: true}).fill(password);
  await page.getByRole('button', {name: 'เข้าสู่ระบบ'}).click();
}

/** Opens the app and signs in. */
export async function signIn(page: Page, cuscode: string) {
  await page.goto('/');
  await typeAccount(page, cuscode);
  await expect(page.getByRole('tablist')).toBeVisible();
}

/** Opens a screen from the side drawer. */
export async function openDrawer(page: Page, entry: string) {
  await page.getByRole('button', {name: 'เมนู'}).first().click();
  await page.getByRole('link', {name: entry}).click();
}

export interface Finger {
  id?: number;
  x: number;
  y: number;
}

/** Returns a function that sends a touch event. Each call needs all fingers that are on the screen at that moment. */
export async function fingersOn(page: Page) {
  const screen = await page.context().newCDPSession(page);
  return (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: Finger[]) =>
    screen.send('Input.dispatchTouchEvent', {type, touchPoints});
}
