/** Installs what the project needs and this machine lacks. Plain Node.js: it runs on a fresh clone. */
import {execFileSync} from 'node:child_process';
import {existsSync, statSync} from 'node:fs';
import {join} from 'node:path';
import {root, run} from './run.mjs';

/** The packages, when there are none or the lock file is newer. */
export async function installPackages() {
  const installed = join(root, 'node_modules/.package-lock.json');
  const isFresh =
    existsSync(installed) && statSync(installed).mtimeMs >= statSync(join(root, 'package-lock.json')).mtimeMs;
  if (!isFresh) await run('npm', ['ci', '--no-audit', '--no-fund']);
}

const onPath = (command) => {
  try {
    return execFileSync('which', [command], {stdio: ['ignore', 'pipe', 'ignore']})
      .toString()
      .trim();
  } catch {
    return '';
  }
};

const findBrowser = () =>
  process.env.CHROMIUM || onPath('chromium') || onPath('chromium-browser') || onPath('google-chrome');

/** The browser for the browser tests; it is installed where the system's package tool may be used. */
export async function browser() {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() === 0 && onPath('apt-get')) {
    await run('apt-get', ['update', '-qq']);
    await run('apt-get', ['install', '-y', '-qq', 'chromium'], {env: {DEBIAN_FRONTEND: 'noninteractive'}});
    return findBrowser();
  }
  throw new Error('The browser tests need Chromium: install it, or name it in CHROMIUM.');
}
