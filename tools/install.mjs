/** Installs what the project needs and this machine lacks. Plain Node.js: it runs on a fresh clone. */
import {execFileSync} from 'node:child_process';
import {existsSync, readFileSync, rmSync, writeFileSync} from 'node:fs';
import {join} from 'node:path';
import {ownNode, root, run} from './run.mjs';

/** npm's list of what lies beside it, written at the end of an installation. */
const INSTALLED = join(root, 'node_modules/.package-lock.json');

const packagesIn = (list) => Object.entries(JSON.parse(list).packages);

/** Whether each package that the lock file names is there. Of optional ones only those for this kind of machine are. */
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

/** Where the packages bring no Node.js along, the machine's has to do. */
function checkNode() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major > 22 || (major === 22 && minor >= 13) || existsSync(ownNode)) return;
  console.error(
    `This machine has Node.js ${process.versions.node}, and the packages brought none along. Install 22.13 or newer.`,
  );
  process.exit(1);
}

/**
 * Installs the packages when some are missing or others than the lock file names. When that fails, older ones stay as
 * they were, and `mayBeOlder` goes on with them.
 */
export async function installPackages({mayBeOlder = false} = {}) {
  const older = existsSync(INSTALLED) && readFileSync(INSTALLED);
  if (older && isUpToDate(older)) return checkNode();
  console.log('Installing packages, which may take some minutes');
  // Without its list an installation counts as broken off, and the next one begins with an empty folder.
  rmSync(INSTALLED, {force: true});
  try {
    await run('npm', [...(older ? ['install', '--no-save'] : ['ci']), '--include=dev', '--loglevel=error']);
  } catch {
    if (older) writeFileSync(INSTALLED, older);
    console.error(
      'The packages could not be installed: npm tells above why. If its registry is out of reach, try later.',
    );
    if (!older || !mayBeOlder) process.exit(1);
    console.error('Until then, those of the last installation will do.');
  }
  checkNode();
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
