import {existsSync} from 'node:fs';

/**
 * Returns the path of the browser for the browser tests: `CHROMIUM` if it is set, or an installed Chromium or Chrome.
 * Doesn't look for Ubuntu's Chromium in `/usr/bin/chromium-browser`. It is a snap and can't save files for the tests.
 */
export const findBrowser = () =>
  process.env.CHROMIUM || ['/usr/bin/chromium', '/usr/bin/google-chrome'].find((path) => existsSync(path));
