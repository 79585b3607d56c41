/** Installs what the project needs and this machine lacks. Plain Node.js: it runs on a fresh clone. */
import {execFileSync} from 'node:child_process';
import {readFileSync, rmSync} from 'node:fs';
import {join} from 'node:path';
import {root, run} from './run.mjs';

/** npm writes it when an installation has come to its end. */
const INSTALLED = 'node_modules/.package-lock.json';

const packagesIn = (file) => Object.entries(JSON.parse(readFileSync(join(root, file), 'utf8')).packages);

/** Whether each package that the lock file names is there. Of optional ones only those for this kind of machine are. */
function isInstalled() {
  try {
    const versions = new Map(packagesIn(INSTALLED).map(([path, {version}]) => [path, version]));
    return packagesIn('package-lock.json').every(
      ([path, {version, optional}]) => !path || versions.get(path) === version || (optional && !versions.has(path)),
    );
  } catch {
    return false;
  }
}

/** The packages, when some are missing or others than the lock file names. */
export async function installPackages() {
  if (isInstalled()) return;
  // Interrupted while it removes the old packages, npm may leave their list.
  rmSync(join(root, INSTALLED), {force: true});
  await run('npm', ['ci', '--include=dev', '--no-audit', '--no-fund']);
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
