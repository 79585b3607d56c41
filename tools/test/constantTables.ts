import {readdirSync} from 'node:fs';
import {join} from 'node:path';

const folder = join(__dirname, '../../src/constants');

/** Returns all built-in tables and other constants with their names. Functions are left out. */
export function constantTables(): [name: string, table: unknown][] {
  return [...readdirSync(folder, {recursive: true, encoding: 'utf8'}), '../unused/tables.ts']
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .flatMap((file) => Object.entries(require(join(folder, file)) as Record<string, unknown>))
    .filter(([, table]) => typeof table !== 'function');
}

/** Yields a table, and all objects and arrays that are nested in it. React elements are skipped. */
export function* within(table: unknown): Generator<object> {
  if (typeof table !== 'object' || table === null || '$$typeof' in table) return;
  yield table;
  for (const part of Object.values(table)) yield* within(part);
}
