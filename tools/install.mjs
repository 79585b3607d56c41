/**
 * Installs missing packages, and the browser for the tests if possible. Has no static imports of packages, as it runs
 * before they are installed.
 */
import {existsSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {findBrowser} from './findBrowser.mjs';
import {ownNode, root, run} from './run.mjs';

/** npm's list of the installed packages, which is written at the end of an installation. */
const INSTALLED = join(root, 'node_modules/.package-lock.json');

const packagesIn = (list) => Object.entries(JSON.parse(list).packages);

/**
 * Whether all packages in the lock file are installed in the right version. Optional packages may be missing, as npm
 * only installs those for this platform.
 */
function isUpToDate(installed) {
  try {
    const versions = new Map(packagesIn(installed).map(([path, {version}]) => [path, version]));
    return packagesIn(readFileSync(join(root, 'package-lock.json'))).every(
      ([path, {version, optional}]) => !path || versions.get(path) === version || (optional && !versions.has(path)),
    );
  } catch {
    return false;
  }
}

/** Exits if the machine's Node.js is too old and the packages contain no Node.js for this platform. */
function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major > 22 || (major === 22 && minor >= 13) || existsSync(ownNode)) return;
  console.error(`Node.js ${process.versions.node} is too old for this platform. Install version 22.13 or newer.`);
  process.exit(1);
}

/**
 * Installs the packages if some are missing or have another version than in the lock file. Exits if the installation
 * fails. With `mayBeOlder`, falls back to the previous installation instead.
 */
export async function installPackages({mayBeOlder = false} = {}) {
  const older = existsSync(INSTALLED) && readFileSync(INSTALLED);
  if (older && isUpToDate(older)) return checkNode();
  console.log('Installing packages. This may take a few minutes.');
  // Removes npm's list of the installed packages, so that the next run reinstalls them if this run is interrupted.
  rmSync(INSTALLED, {force: true});
  try {
    await run('npm', [...(older ? ['install', '--no-save'] : ['ci']), '--include=dev', '--loglevel=error']);
  } catch {
    if (older) writeFileSync(INSTALLED, older);
    console.error(
      'The packages could not be installed (see above). If the npm registry is unreachable, try again later.',
    );
    if (!older || !mayBeOlder) process.exit(1);
    console.error('Continuing with the packages of the previous installation.');
  }
  checkNode();
}

const isDebian = () => existsSync('/etc/os-release') && /^ID=debian$/m.test(readFileSync('/etc/os-release', 'utf8'));

/**
 * Returns the path of the browser for the browser tests. If there is none, installs Chromium: with `apt-get` if the
 * script runs as root on Debian, otherwise with Playwright.
 */
export async function findOrInstallBrowser() {
  const found = findBrowser();
  if (found) return found;
  if (process.getuid?.() === 0 && isDebian()) {
    console.log('Installing Chromium for the browser tests.');
    const options = {isQuiet: true, env: {DEBIAN_FRONTEND: 'noninteractive'}};
    await run('apt-get', ['update'], options);
    await run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium'], options);
    return findBrowser();
  }
  // Does nothing if Playwright has already installed the browser.
  await run('playwright', ['install', '--no-shell', 'chromium']);
  const {chromium} = await import('@playwright/test');
  // If system libraries are missing, Playwright explains here how to install them, once instead of in each test.
  await (await chromium.launch({channel: 'chromium'})).close();
  return chromium.executablePath();
}
