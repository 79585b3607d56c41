import {existsSync} from 'node:fs';

/**
 * Returns the path of the browser for the browser tests: `CHROMIUM` if it is set, or an installed Chromium or Chrome.
 * Ignores the Chromium of Ubuntu, as it runs in a sandbox and can't save files for the tests.
 */
export const findBrowser = () =>
  process.env.CHROMIUM || ['/usr/bin/chromium', '/usr/bin/google-chrome'].find((path) => existsSync(path));
