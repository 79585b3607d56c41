import {readFileSync} from 'node:fs';
import {join} from 'node:path';
import {root} from './run.mjs';

const exampleSettings = readFileSync(join(root, '.env.example'), 'utf8')
  .split('\n')
  .filter((line) => /^\w+=/.test(line))
  .map((line) => [line.slice(0, line.indexOf('=')), line.slice(line.indexOf('=') + 1)]);

/** Settings for builds that use the mock server: those in `.env.example`, and the flag that production builds need. */
export const mockServerSettings = {...Object.fromEntries(exampleSettings), FOR_MOCK_SERVER: '1'};
