/** Starts the stand-in and the app: `npm start`. */
import {installPackages} from './install.mjs';
import {run} from './run.mjs';

await installPackages();
const port = process.env.PORT ?? '8081';
console.log(`\nThe app: http://localhost:${port} (its first opening takes a moment)\n`);

const stop = new AbortController();
const {signal} = stop;
const parts = [
  run('npx', ['tsx', 'server/main.ts'], {signal}),
  run('npx', ['expo', 'start', '--web', '--port', port], {signal, env: {BROWSER: 'none'}}),
];
await Promise.race(parts).catch((failure) => console.error(failure.message));
stop.abort();
