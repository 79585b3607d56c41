import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {root} from './run.mjs';

/** Settings for builds that use the mock server, from `.env.example`. */
export const mockServerSettings = Object.fromEntries(
  readFileSync(join(root, '.env.example'), 'utf8')
    .split('\n')
    .filter((line) => /^\w+=/.test(line))
    .map((line) => [line.slice(0, line.indexOf('=')), line.slice(line.indexOf('=') + 1)]),
);
