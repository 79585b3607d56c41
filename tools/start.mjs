/** Starts the stand-in and the app: `npm start`. */
import {installPackages} from './install.mjs';
import {run} from './run.mjs';

await installPackages();
const stop = new AbortController();
const {signal} = stop;
const parts = [
  run('npx', ['tsx', 'server/main.ts'], {signal}),
  run('npx', ['expo', 'start', '--web', '--port', process.env.PORT ?? '8081'], {signal, env: {BROWSER: 'none'}}),
];
await Promise.race(parts).catch((failure) => console.error(failure.message));
stop.abort();
