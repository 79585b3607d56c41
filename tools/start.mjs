/** Starts the stand-in and the app: `npm start`. */
import {setTimeout as sleep} from 'node:timers/promises';
import {installPackages} from './install.mjs';
import {run} from './run.mjs';

await installPackages();
const {PORT: port = '8081', PORT_WEB: standInPort = '2025'} = process.env;
const stop = new AbortController();
const {signal} = stop;

/** Names the address once it can be opened, below all that the parts print while they start. */
async function invite() {
  for (const each of [standInPort, port])
    while (!(await fetch(`http://localhost:${each}`, {signal}).catch(() => false))) {
      if (signal.aborted) return;
      await sleep(200);
    }
  console.log(`\nThe app: http://localhost:${port} (its first opening takes a moment)\n`);
}

const parts = [
  run('npx', ['tsx', 'server/main.ts'], {signal}),
  run('npx', ['expo', 'start', '--web', '--port', port], {signal, env: {BROWSER: 'none'}}),
];
void invite();
await Promise.race(parts).catch((failure) => console.error(failure.message));
stop.abort();
