/** Starts the app and the mock server: `npm start`. */
import {existsSync} from 'node:fs';
import {createRequire} from 'node:module';
import {connect} from 'node:net';
import {join} from 'node:path';
import {setTimeout as sleep} from 'node:timers/promises';
import {installPackages} from './install.mjs';
import {root, run} from './run.mjs';

await installPackages({mayBeOlder: true});
const {PORT: port = '8081', PORT_WEB: mockServerPort = '2025'} = process.env;
const isTaken = await new Promise((resolve) => {
  connect(port, 'localhost', () => resolve(true)).on('error', () => resolve(false));
});
if (isTaken) {
  console.error(`Port ${port} is in use. Stop the process that uses it, or choose another port: PORT=8082 npm start`);
  process.exit(1);
}

const stop = new AbortController();
const {signal} = stop;

async function waitForServer(port) {
  while (!signal.aborted && !(await fetch(`http://localhost:${port}`, {signal}).catch(() => false))) await sleep(200);
}

/**
 * Starts the mock server once Expo serves the app, so that the trial accounts and the URL appear below Expo's output.
 */
async function startMockServer() {
  await waitForServer(port);
  const mockServer = run('node', ['--import', 'tsx', 'server/main.ts'], {signal});
  await Promise.race([mockServer, waitForServer(mockServerPort)]);
  console.log(`\nApp: http://localhost:${port} (the first load takes a moment)\n`);
  if (existsSync(join(root, '.env')))
    console.log('The app uses the settings in .env. The trial accounts only work with the mock server.\n');
  await mockServer;
}

// Development builds on phones need the computer's IP address to find the mock server. `lan-network` only supports
// `require`.
const {lanNetwork} = createRequire(import.meta.url)('lan-network');
const {address} = await lanNetwork({noDhcp: true});
const env = {BROWSER: 'none', EXPO_NO_QR_CODE: '1', EXPO_PUBLIC_COMPUTER_ADDRESS: address};
const app = run('expo', ['start', '--web', '--port', port], {signal, env});
await Promise.race([app, startMockServer()]).catch((failure) => {
  console.error(failure.message);
  process.exitCode = 1;
});
stop.abort();
