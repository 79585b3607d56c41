import {readdirSync} from 'node:fs';
import {join} from 'node:path';
import type {Route} from '../http/routes';

/** Returns the endpoints that a file of this folder exports: all of its exported arrays. */
const loadRoutes = (file: string): Route[] =>
  Object.values(require(join(__dirname, file)))
    .filter(Array.isArray)
    .flat();

/** All endpoints of the main API that the mock server implements, from every file in this folder and its subfolders. */
export const apiRoutes = readdirSync(__dirname, {recursive: true, encoding: 'utf8'})
  .filter((file) => file.endsWith('.ts') && file !== 'all.ts')
  .flatMap(loadRoutes);
