import {availableParallelism, freemem} from 'node:os';
import {defineConfig} from '@playwright/test';
import {findBrowser} from './tools/findBrowser.mjs';

/** Timeout of a single step in milliseconds, long enough for a busy machine. */
const STEP = 60_000;
/** Memory in bytes that a worker needs for its browser and its mock server. */
const MEMORY = 1024 ** 3;
const room = Math.floor((process.availableMemory?.() ?? freemem()) / MEMORY);

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.test.ts',
  outputDir: '.cache/test-results',
  fullyParallel: true,
  workers: Math.max(1, Math.min(availableParallelism(), room)),
  retries: process.env.CI ? 1 : 0,
  timeout: 10 * STEP,
  expect: {timeout: STEP, toPass: {timeout: STEP}},
  use: {
    baseURL: 'http://localhost:8085',
    actionTimeout: STEP,
    viewport: {width: 375, height: 812},
    // Emulates a phone. Tests for computers override both options with `atDesk`.
    hasTouch: true,
    isMobile: true,
    locale: 'th-TH',
    timezoneId: 'Asia/Bangkok',
    // Disables the animation of new screens, to save time.
    contextOptions: {reducedMotion: 'reduce'},
    screenshot: 'only-on-failure',
    // If `findBrowser` finds none, selects Playwright's full Chromium, as its headless shell isn't installed.
    channel: 'chromium',
    launchOptions: {executablePath: findBrowser()},
  },
  globalSetup: './tools/web/serveBuilds.mjs',
});
