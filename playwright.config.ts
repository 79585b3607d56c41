import {availableParallelism, freemem} from 'node:os';
import {defineConfig} from '@playwright/test';

/** How long a busy machine may take for one step. A passing test doesn't wait for it. */
const STEP = 60_000;
/** What a worker takes with its browser and its stand-in. */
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
    // Most users hold a phone. Tests that need a keyboard or a mouse set both back.
    hasTouch: true,
    isMobile: true,
    locale: 'th-TH',
    timezoneId: 'Asia/Bangkok',
    screenshot: 'only-on-failure',
    launchOptions: {executablePath: process.env.CHROMIUM || '/usr/bin/chromium'},
  },
  globalSetup: './tools/web/serveBuilds.mjs',
});
