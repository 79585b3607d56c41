import {test as base, expect, type FrameLocator, type Page} from '@playwright/test';
import {PASSWORD} from '../server/accounts';
import {startOwnStandIn} from './ownStandIn';

/** The web site of this worker's stand-in. */
let site = '';

/** Runs in the page before the app, and keeps all texts that are drawn. */
function keepDrawn() {
  const drawn: string[] = [];
  Object.assign(globalThis, {drawn});
  const keep = ({textContent}: Node) => textContent && drawn.push(textContent);
  new MutationObserver((changes) => {
    for (const {type, target, addedNodes} of changes) (type === 'childList' ? addedNodes : [target]).forEach(keep);
  }).observe(document, {childList: true, characterData: true, subtree: true});
}

/** For tests of what a keyboard or a mouse does. All others run as on a phone. */
export const atDesk = {hasTouch: false, isMobile: false};

/** The test of Playwright, with a stand-in for each worker: files run side by side, in any order. */
export const test = base.extend<object, {args: string[]}>({
  context: async ({context}, use) => {
    await context.addInitScript(keepDrawn);
    const violations: string[] = [];
    context.on('console', (message) => {
      if (message.text().includes('Content Security Policy')) violations.push(message.text());
    });
    await use(context);
    expect(violations, 'what the policy of the site keeps from loading').toEqual([]);
  },
  args: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads from it which fixtures this one needs
    async ({}, use) => {
      const own = await startOwnStandIn();
      site = own.site;
      await use(own.args);
      await own.close();
    },
    {scope: 'worker', auto: true},
  ],
  launchOptions: [({launchOptions, args}, use) => use({...launchOptions, args}), {scope: 'worker'}],
});

async function control(path: string, body: object) {
  const answer = await fetch(`${site}/control/${path}`, {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify(body),
  });
  return answer.json();
}

interface SeenRequest {
  path: string;
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: whatever the app sent
  body: any;
  files: {field: string; name: string; type: string; size: number}[];
  /** The names of a form's parts, in their order. */
  parts: string[];
}

/** The servers behind the app, as a test sees and steers them. */
export const standIn = {
  /** Begins anew, at a given time or now. */
  reset: (now?: string) => control('reset', {now}),
  /** What the next requests to a path get. */
  answer: (
    path: string,
    next: {answer?: unknown; status?: number; delay?: number; drop?: boolean; lose?: boolean; times?: number},
  ) => control('answer', {path, ...next}),
  /** Moves the servers' clock on, until the next reset. */
  pass: (minutes: number) => control('clock', {now: new Date(Date.now() + minutes * 60_000).toISOString()}),
  /** Sets it. */
  setClock: (now: string) => control('clock', {now}),
  /** The staff want a job to be handed in anew. */
  setBack: (quo_num: string) => control('set-back', {quo_num}),
  /** Ends all sessions. */
  signOut: () => control('sign-out', {}),
  emit: (event: string, payload: object, namespace = '/') => control('emit', {event, payload, namespace}),
  requests: async (path: string): Promise<SeenRequest[]> =>
    (await fetch(`${site}/control/requests?path=${encodeURIComponent(path)}`)).json(),
  /** The customer pays a Thai QR code or a card link. */
  pay: (reference: string) => fetch(`${site}/pay/${reference}`, {method: 'POST'}),
  /** The customer signs a life application in the link that they got. */
  sign: (reference: string) => fetch(`${site}/sign/${reference}`, {method: 'POST'}),
  /** The text messages that were sent to phones. */
  texts: async (): Promise<{tel: string; text: string}[]> => (await fetch(`${site}/control/texts`)).json(),
};

/**
 * Refuses a request, however often the app sends it, until something has come about. Without a text the server sends an
 * error page.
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

/** Waits for a text that shows only for a moment, in which a busy machine may not look. It may be gone again. */
export async function glimpse(page: Page, text: string) {
  const isDrawn = (sought: string) =>
    (globalThis as unknown as {drawn: string[]}).drawn.some((each) => each.includes(sought));
  await expect.poll(() => page.evaluate(isDrawn, text), `"${text}" is told`).toBe(true);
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

/** Opens a screen of the side drawer. */
export async function openDrawer(page: Page, entry: string) {
  await page.getByRole('button', {name: 'เมนู'}).first().click();
  await page.getByRole('link', {name: entry}).click();
}
