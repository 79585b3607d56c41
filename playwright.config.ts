import {defineConfig} from '@playwright/test';

export default defineConfig({
  testDir: 'e2e',
  testMatch: '*.test.ts',
  outputDir: '.cache/test-results',
  // A test waits for most of its time; `--workers` takes fewer.
  fullyParallel: true,
  workers: '100%',
  retries: process.env.CI ? 1 : 0,
  timeout: 60_000,
  reporter: [['list'], ['json', {outputFile: '.cache/playwright.json'}]],
  use: {
    baseURL: 'http://localhost:8085',
    viewport: {width: 375, height: 812},
    locale: 'th-TH',
    timezoneId: 'Asia/Bangkok',
    screenshot: 'only-on-failure',
    launchOptions: {executablePath: process.env.CHROMIUM || '/usr/bin/chromium'},
  },
  // Each run has servers of its own: one that was left keeps the bundles that it has read.
  webServer: [
    {command: 'node tools/web/serve.mjs .cache/web 8085', port: 8085},
    {command: 'node tools/web/serve.mjs .cache/gallery 8086', port: 8086},
  ],
});
